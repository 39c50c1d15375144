import { useEffect } from 'react';

import { VIEW_OBJECT_CONTROLLER, type ViewObject } from '@/foundation/storage/view-object';

import { isSoundMuted, MUTED_VOLUME } from '../sound-volume';
import { TRACK_PLAYER_SOUND_SESSION_STATE_CONTROLLER as session } from './narration-session';

let isObserving = false;

/** Gives the narration the user's volume and speed, now and whenever they change. For the life of the app. */
export function useTrackPlayerViewObjectObserver() {
  useEffect(() => {
    if (isObserving) return;
    isObserving = true;
    applySettings(VIEW_OBJECT_CONTROLLER.getObject());
    VIEW_OBJECT_CONTROLLER.addListener(applySettings);
  }, []);
}

// Only what has changed: most changes of the view object aren't about sound, and would undo a fade.
function applySettings({ voicedNarrationsVolume, voicedNarrationsSpeed }: ViewObject) {
  const volume = isSoundMuted(voicedNarrationsVolume) ? MUTED_VOLUME : voicedNarrationsVolume;
  if (voicedNarrationsSpeed !== session.getRate()) session.setRate({ value: voicedNarrationsSpeed });
  if (volume !== session.getVolume()) session.changeVolume(volume);
}
