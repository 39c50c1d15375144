import { renderHook } from '@testing-library/react';

import { soundCard } from '@/testing/sound-card';

import { TRACK_PLAYER_SOUND_SESSION_STATE_CONTROLLER as session } from '../narration/narration-session';
import { SetupService } from '../narration/setup-service';
import { useTrackPlayerProgressTracking } from '../narration/use-track-player-progress-tracking';
import { LegacyChapterAudioController } from './legacy-chapter-audio-controller';
import { ModernSlideAudioController } from './modern-slide-audio-controller';
import type { SceneAudioController } from './scene-audio-controller';

const metadata = { title: 'The queen', artist: 'Corvane', artworkUrl: '' };
const marks = [
  { value: 'intro_0', time: 0 },
  { value: 'slide_412', time: 4000 },
  { value: 'slide_413', time: 9000 },
];
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

let audio: SceneAudioController;
let stopWatch: () => void;
const onEnd = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  onEnd.mockClear();
  soundCard.heard = [];
  soundCard.durations = { 'chapter.m4a': 15, 'a.m4a': 3, 'b.m4a': 2 };
  stopWatch = renderHook(useTrackPlayerProgressTracking).unmount;
});

afterEach(async () => {
  audio.dispose();
  session.resetPlayer();
  session.setRate({ value: 1 });
  stopWatch();
  await pass(2);
  jest.useRealTimers();
});

const loadChapter = () =>
  audio.loadNarration({ type: 'legacy', audioUrl: 'chapter.m4a', marks, metadata, trackKey: '7' });

describe('one file for a chapter', () => {
  beforeEach(async () => {
    audio = new LegacyChapterAudioController();
    audio.onNarrationSegmentFinished(onEnd);
    loadChapter();
    await pass(1);
  });

  test.each([
    ['a content without a mark of its own', 'slide_412_1', 1, 'chapter.m4a 4.0-8.8', 5],
    ['its deep dive', 'slide_412_1_deep_dive', 1, 'chapter.m4a 4.0-8.8', 5],
    ['at double speed', 'slide_412', 2, 'chapter.m4a 4.0-9.0', 2.6],
    ['the last mark, to the end of the file', 'slide_413', 1, 'chapter.m4a 9.0-15.0', 6.1],
  ])('%s is told once, and nothing after it', async (_case, markKey, rate, heard, seconds) => {
    session.setRate({ value: rate });
    audio.playMark({ markKey });
    await pass(seconds);
    expect(soundCard.listen()).toEqual([heard]);
    expect(onEnd).toHaveBeenCalledTimes(1);
    await pass(10);
    expect(soundCard.listen()).toEqual([]);
    expect(onEnd).toHaveBeenCalledTimes(1);
  });

  test('the last text ends with the file also when nobody knows how long that is', async () => {
    session.setCurrentTrackTotalDuration(undefined);
    audio.playMark({ markKey: 'slide_413' });
    await pass(10);
    expect(onEnd).toHaveBeenCalledTimes(1);
  });

  test('a text without narration leaves silence and reports no end', async () => {
    audio.playMark({ markKey: 'slide_412' });
    await pass(1);
    soundCard.listen();
    audio.playMark({ markKey: 'intro_5' });
    await pass(10);
    expect([soundCard.listen(), onEnd.mock.calls]).toEqual([[], []]);
  });

  test('a slower speed in the middle of a text leaves none of it out', async () => {
    audio.playMark({ markKey: 'slide_412' });
    await pass(2);
    session.setRate({ value: 0.5 });
    await pass(10);
    expect(soundCard.listen()).toEqual(['chapter.m4a 4.0-8.8']);
  });

  test('after the app was away, the text goes on and still ends where it ends', async () => {
    audio.playMark({ markKey: 'slide_412' });
    await pass(5);
    audio.playMark({ markKey: 'slide_412_1' }); // the same place once more
    await pass(2);
    audio.onAppPlaybackLocationChanged('background');
    await pass(5);
    soundCard.listen();
    audio.onAppPlaybackLocationChanged('foreground');
    await pass(10);
    expect(soundCard.listen()).toEqual(['chapter.m4a 5.9-8.8']);
    expect(onEnd).toHaveBeenCalledTimes(2);
  });

  test('beneath another story the text waits, also while the app leaves and returns, and is then told again', async () => {
    const places: string[] = [];
    audio.onPlaybackLocationChanged((location) => places.push(location));
    audio.setSoundtrack({ url: 'music' });
    audio.playMark({ markKey: 'slide_412' });
    await pass(2);
    soundCard.listen();

    const above = new ModernSlideAudioController();
    above.silence(); // as its first scene does
    audio.onPageCoverChanged(true);
    const audioMap = { slide_1: { narrationUrl: 'a.m4a' } };
    above.loadNarration({ type: 'modern', audioMap, metadata, trackKey: '8' });
    above.playMark({ markKey: 'slide_1' });
    await pass(1);
    for (const location of ['background', 'foreground'] as const) {
      [audio, above].forEach((controller) => controller.onAppPlaybackLocationChanged(location));
    }
    loadChapter(); // a late reply
    await pass(5);
    expect(soundCard.listen().every((heard) => heard.startsWith('a.m4a'))).toBe(true);
    expect([places, onEnd.mock.calls]).toEqual([['background'], []]);

    above.dispose();
    audio.onPageCoverChanged(false);
    await pass(8);
    const heard = soundCard.listen();
    const voice = heard.filter((sound) => sound.startsWith('chapter.m4a'));
    expect([voice[0], voice.at(-1)]).toEqual([expect.stringContaining(' 4.0-'), expect.stringContaining('-8.8')]);
    expect(heard.some((sound) => sound.startsWith('music'))).toBe(true);
    expect([places, onEnd.mock.calls.length]).toEqual([['background', 'foreground'], 1]);
  });

  test('a text that ends while the app is away ends for its scene on the return', async () => {
    audio.playMark({ markKey: 'slide_412' });
    await pass(2);
    audio.onAppPlaybackLocationChanged('background');
    session.pauseNarration(); // the player's report was on its way
    await pass(1);
    expect(onEnd).not.toHaveBeenCalled();
    soundCard.listen();
    audio.onAppPlaybackLocationChanged('foreground');
    await pass(1);
    expect(onEnd).toHaveBeenCalledTimes(1);
    expect(soundCard.listen()).toEqual([]);
  });

  test.each([
    ['is told on the return', () => {}, ['chapter.m4a 4.0-5.0']],
    ['is dropped by a pause', () => audio.pauseNarration(), []],
    ['is dropped when the page wants no narration then', () => (audio.shouldResumeNarrationOnForeground = false), []],
  ])('a text asked for while the app is away %s', async (_case, meanwhile, heard) => {
    audio.onAppPlaybackLocationChanged('background');
    audio.playMark({ markKey: 'slide_412' });
    await pass(3);
    expect(soundCard.listen()).toEqual([]);
    meanwhile();
    audio.onAppPlaybackLocationChanged('foreground');
    await pass(1.05);
    expect(soundCard.listen()).toEqual(heard);
  });

  test('after a film the music comes back though the narration came late, and the next chapter keeps its own', async () => {
    audio.setSoundtrack({ url: 'music' });
    audio.onContentChanged({ hasOwnAudio: true });
    loadChapter();
    await pass(2);
    soundCard.listen();
    audio.onContentChanged({ hasOwnAudio: false });
    await pass(3);
    expect(soundCard.listen()).toEqual(['music 0.0-2.1']);

    audio.onContentChanged({ hasOwnAudio: true }); // the chapter ends with a film
    audio.stopSoundtrack();
    audio.setSoundtrack({ url: 'music' });
    await pass(3);
    audio.onContentChanged({ hasOwnAudio: false });
    await pass(1);
    expect(soundCard.listen()).toEqual(['music 0.0-3.0']);
  });

  test('the late set-up of the player does not cut into a chapter that plays', async () => {
    audio.playMark({ markKey: 'slide_412' });
    await pass(2);
    await SetupService();
    await pass(1);
    expect(soundCard.listen()).toEqual(['chapter.m4a 4.0-6.9']);
  });

  test('a narration that loads once more is not broken off', async () => {
    audio.playMark({ markKey: 'slide_412' });
    await pass(2);
    loadChapter();
    await pass(5);
    expect(soundCard.listen()).toEqual(['chapter.m4a 4.0-8.8']);
    expect(onEnd).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['a reset', () => audio.resetNarration()],
    ['a closed page', () => audio.dispose()],
  ])('%s is silent, whatever is still asked for, and holds no player', async (_case, end) => {
    audio.playMark({ markKey: 'slide_412' });
    end();
    audio.playMark({ markKey: 'slide_412' });
    audio.onAppPlaybackLocationChanged('foreground');
    await pass(3);
    expect([soundCard.listen(), soundCard.held()]).toEqual([[], []]);
  });
});

test('one file for each slide: the newest slide is told, to its end, over the marks of another page', async () => {
  session.setCurrentTrackMarks(marks.map((mark) => ({ ...mark, time: mark.time / 10 })));
  audio = new ModernSlideAudioController();
  audio.onNarrationSegmentFinished(onEnd);
  const audioMap = { slide_1: { narrationUrl: 'a.m4a' }, slide_2: { narrationUrl: 'b.m4a' } };
  audio.loadNarration({ type: 'modern', audioMap, metadata, trackKey: '8' });

  audio.playMark({ markKey: 'slide_1_3' });
  await pass(0.01);
  audio.playMark({ markKey: 'slide_2' });
  await pass(3);
  expect(soundCard.listen()).toEqual(['b.m4a 0.0-2.0']);
  expect(onEnd).toHaveBeenCalledTimes(1);

  audio.playMark({ markKey: 'slide_1_0_deep_dive' }); // it has none
  await pass(3);
  expect(soundCard.listen()).toEqual([]);
});
