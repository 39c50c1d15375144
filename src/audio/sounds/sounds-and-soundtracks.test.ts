import { VIEW_OBJECT_CONTROLLER } from '@/foundation/storage/view-object';
import { soundCard } from '@/testing/sound-card';

import { SceneSoundtrack } from '../scene/scene-soundtrack';
import { SOUND_FILES } from './sound-files';
import { SoundsAndSoundtracks } from './sounds-and-soundtracks';

const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);
const set = (volumes: { soundsVolume?: number; storySoundtrackVolume?: number }) =>
  VIEW_OBJECT_CONTROLLER.changeObject((view) => ({ ...view, ...volumes }));
const lastVolume = () => soundCard.heard.at(-1)?.volume;

const sounds = SoundsAndSoundtracks.getInstance();

beforeEach(() => {
  jest.useFakeTimers();
  set({ soundsVolume: 0.5, storySoundtrackVolume: 0.6 });
  void sounds.resumeStorySoundtrack(); // the stop of the last test would hold on
});

afterEach(async () => {
  void sounds.stopStorySoundtrack(0);
  await pass(2);
  expect(soundCard.held()).toEqual([]);
  soundCard.heard = [];
  jest.useRealTimers();
});

const play = (soundtrackUrl: string, isSwitchingSoundtracks = false) =>
  void sounds.playStorySoundtrack({ soundtrackUrl, isSwitchingSoundtracks });

test('a soundtrack that starts while another stops survives it', async () => {
  play('a');
  await pass(2);
  void sounds.stopStorySoundtrack(1000);
  await pass(0.5);
  play('b');
  await pass(3);
  expect([soundCard.held(), sounds.getSoundtrackState(), lastVolume()]).toEqual([['b'], 'playing', 0.6]);
});

test('a soundtrack that was lowered doesn’t swell as it ends', async () => {
  play('a');
  await pass(2);
  void sounds.lowerStorySoundtrackVolume({ finalVolume: 0.1 });
  await pass(1.2);
  void sounds.stopStorySoundtrack();
  await pass(0.1);
  expect(lastVolume()).toBeGreaterThan(0);
  expect(lastVolume()).toBeLessThanOrEqual(0.1);
});

test('of two soundtracks chosen in a row only the newer one plays, and a stop ends both', async () => {
  play('a');
  await pass(2);
  play('b', true);
  await pass(0.5);
  play('c');
  await pass(3);
  expect(soundCard.held()).toEqual(['c']);
  play('d', true);
  await pass(0.5);
  void sounds.stopStorySoundtrack(0);
  await pass(3);
  expect(soundCard.held()).toEqual([]);
});

test('a muted soundtrack waits for the user to turn it up, also after the app was away', async () => {
  set({ storySoundtrackVolume: 0.01 });
  const page = new SceneAudioStub();
  page.setSoundtrack({ url: 'story', isMuted: true });
  page.move('background');
  page.move('foreground');
  await pass(2);
  expect([sounds.getSoundtrackState(), soundCard.listen()]).toEqual(['paused', []]);
  set({ storySoundtrackVolume: 0.3 });
  await pass(1);
  expect([sounds.getSoundtrackState(), lastVolume()]).toEqual(['playing', 0.3]);
});

test('a video silences the soundtrack, and the return to the app does not wake it', async () => {
  const page = new SceneAudioStub();
  page.setSoundtrack({ url: 'story' });
  await pass(3);
  page.onContentChanged({ hasOwnAudio: true });
  await pass(1);
  soundCard.listen();
  page.move('background');
  page.move('foreground');
  await pass(3);
  expect(soundCard.listen()).toEqual([]);
  page.onContentChanged({ hasOwnAudio: false });
  await pass(3);
  expect(soundCard.listen()).toEqual(['story 0.0-2.1']);
});

test('nothing that a scene starts while the app is away is heard before its return', async () => {
  const page = new SceneAudioStub();
  page.move('background');
  page.setSoundtrack({ url: 'story' });
  await pass(3);
  expect(soundCard.listen()).toEqual([]);
  page.move('foreground');
  await pass(1);
  expect(sounds.getSoundtrackState()).toBe('playing');
});

test('a prefetched soundtrack stays silent when the app was left before its turn', async () => {
  play('a');
  await pass(2);
  void sounds.prefetchSoundtracks(['demo']);
  void sounds.playDemoStorySoundtrack({ soundtrackUrl: 'demo', isSwitchingSoundtracks: true });
  await pass(0.5);
  sounds.pauseStorySoundtrack();
  soundCard.listen();
  await pass(3);
  expect(soundCard.listen()).toEqual([]);
  void sounds.resumeStorySoundtrack();
  await pass(1);
  expect(soundCard.listen()).toEqual(['demo 0.0-1.0']);
});

test('effects overlap, and a muted one makes no player', async () => {
  const onEnd = jest.fn();
  soundCard.durations = { [SOUND_FILES.chapterStart]: 2 };
  void sounds.playChapterStartSound(onEnd);
  void sounds.playChapterStartSound();
  await pass(0.1);
  expect(soundCard.held()).toHaveLength(2);
  set({ soundsVolume: 0.01 });
  void sounds.playChapterStartSound(onEnd);
  expect(soundCard.held()).toHaveLength(2);
  void sounds.playFlipCardWhooshSound(0.2);
  expect(soundCard.held()).toHaveLength(3);
  await pass(31);
  expect(onEnd).toHaveBeenCalledTimes(1);
});

class SceneAudioStub extends SceneSoundtrack {
  move(location: 'background' | 'foreground') {
    this.moveSoundtrack(location);
  }
}
