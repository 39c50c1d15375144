import { useEffect, useState } from 'react';

import { watchAppActivity } from '@/foundation/device/app-activity';

import { type PlaybackLocation, TRACK_PLAYER_SOUND_SESSION_STATE_CONTROLLER as session } from './narration-session';

/** The callback of the first render is the one that hears the app leave and return. */
export function useAddTrackPlayerPlaybackLocationObserver(callback: (location: PlaybackLocation) => void) {
  const [observer] = useState(() => callback);
  useEffect(() => {
    session.addPlayerPlaybackLocationObserver(observer);
    return () => session.removePlayerPlaybackLocationObserver(observer);
  }, [observer]);
}

const playerToBackgroundHandler = () => session.changePlayerPlaybackLocation('background');
const playerToForegroundHandler = () => session.changePlayerPlaybackLocation('foreground');

/** Tells the narration when the app leaves the foreground, and when it returns. */
export function useTrackPlayerAppStateChanges() {
  useEffect(() => watchAppActivity({ onLeave: playerToBackgroundHandler, onReturn: playerToForegroundHandler }), []);
}
