import { renderHook } from '@testing-library/react';

import { VIEW_OBJECT_CONTROLLER } from '@/foundation/storage/view-object';
import { soundCard } from '@/testing/sound-card';

import { TRACK_PLAYER_SOUND_SESSION_STATE_CONTROLLER as session } from './narration/narration-session';
import { useTrackPlayerViewObjectObserver } from './narration/use-track-player-view-object-observer';
import { SoundsAndSoundtracks } from './sounds/sounds-and-soundtracks';

test('what the user has set in an earlier run holds from the first sound on', async () => {
  jest.useFakeTimers();
  VIEW_OBJECT_CONTROLLER.changeObject((stored) => ({
    ...stored,
    soundsVolume: 0,
    storySoundtrackVolume: 0.7,
    voicedNarrationsVolume: 0,
    voicedNarrationsSpeed: 1.5,
  }));

  const sounds = SoundsAndSoundtracks.getInstance();
  void sounds.playQuizTapSound();
  void sounds.playStorySoundtrack({ soundtrackUrl: 'story', isSwitchingSoundtracks: false });
  await jest.advanceTimersByTimeAsync(2000);
  expect(soundCard.heard).toEqual([expect.objectContaining({ source: 'story', volume: 0.7 })]);

  renderHook(useTrackPlayerViewObjectObserver);
  expect([session.getVolume(), session.getRate()]).toEqual([0.001, 1.5]);
});
