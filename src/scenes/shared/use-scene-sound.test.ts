import type { Slide } from '@corvane/contract/slide';
import { setAudioMode } from '@corvane/platform/audio-mode';
import { renderHook } from '@testing-library/react';

import { LegacyChapterAudioController } from '@/audio/scene/legacy-chapter-audio-controller';
import { BOSS_BATTLE_SOUNDTRACK_URL, QUIZ_SOUNDTRACK_URL } from '@/audio/sounds/soundtrack-addresses';
import { EMPTY_CHAPTER } from '@/foundation/placeholder-content';
import { EMPTY_STORY } from '@/store/stories/story-selectors';
import { soundCard } from '@/testing/sound-card';

import type { StoryScene } from './story-scene';
import { useSceneSound } from './use-scene-sound';

jest.mock('@corvane/platform/audio-mode', () => ({ setAudioMode: jest.fn(async () => {}) }));
jest.mock('@/audio/sounds/sound-files', () => ({ SOUND_FILES: { chapterStart: 'chapter-start.m4a' } }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const story = { ...EMPTY_STORY, soundtrack_url: 'story.mp3' };
const START = 'chapter-start.m4a';
const MUSIC = 'story.mp3';

type Place = { scene: StoryScene; first?: Slide['type']; isFromPath?: boolean };

/** What is heard in the scene, after another one with a soundtrack. */
async function listenTo({ scene, first = 'poll', isFromPath = false }: Place) {
  const controller = new LegacyChapterAudioController();
  const currentChapter = { ...EMPTY_CHAPTER, slides: [{ id: 1, type: first }] as Slide[] };
  const flow = { controller, story, currentChapter, pathData: { isFromPath } };
  const { rerender } = renderHook((currentScene) => useSceneSound({ ...flow, currentScene }), {
    initialProps: { index: 0, scene: 'quizzes-intro' as StoryScene },
  });
  await jest.advanceTimersByTimeAsync(3000);
  expect(soundCard.heard.map(({ source }) => source)).toEqual([QUIZ_SOUNDTRACK_URL]);
  rerender({ index: 1, scene });
  await jest.advanceTimersByTimeAsync(1000); // the former soundtrack fades
  soundCard.heard = [];
  soundCard.durations[START] = 5;
  await jest.advanceTimersByTimeAsync(2000);
  const heard = new Set(soundCard.heard.map(({ source }) => source));
  controller.dispose();
  await jest.advanceTimersByTimeAsync(5000);
  soundCard.heard = [];
  return [...heard].sort();
}

test.each<[string, Place, unknown[]]>([
  ['the story info', { scene: 'story-info' }, []],
  ['an introduction', { scene: 'chapter-introduction' }, [START, MUSIC]],
  ['an introduction in a path', { scene: 'chapter-introduction', isFromPath: true }, [MUSIC]],
  ['slides', { scene: 'slides' }, [MUSIC]],
  ['slides that begin with a video', { scene: 'slides', first: 'video' }, []],
  ['slides that begin with an illustrated film', { scene: 'slides', first: 'illustration-video' }, [MUSIC]],
  ['the same in a path', { scene: 'slides', first: 'illustration-video', isFromPath: true }, []],
  ['quizzes, which keep their music', { scene: 'quizzes' }, [QUIZ_SOUNDTRACK_URL]],
  ['a finished chapter', { scene: 'chapter-finish' }, []],
  ['the way on', { scene: 'continue-next-chapter' }, []],
  ['a battle', { scene: 'boss-battle-intro' }, [BOSS_BATTLE_SOUNDTRACK_URL]],
])('the sound of %s', async (_scene, place, expected) => {
  expect(await listenTo(place)).toEqual(expected);
});

test('the first question leaves the music to a phone that is set to silent', () => {
  const controller = new LegacyChapterAudioController();
  const { rerender, unmount } = renderHook(
    (scene: StoryScene) =>
      useSceneSound({ controller, story, currentChapter: EMPTY_CHAPTER, currentScene: { index: 0, scene } }),
    { initialProps: 'quizzes-intro' },
  );
  jest.mocked(setAudioMode).mockClear();
  rerender('quizzes');
  expect(setAudioMode).not.toHaveBeenCalled();
  unmount();
  controller.dispose();
});
