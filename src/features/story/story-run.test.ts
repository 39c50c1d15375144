import type { Chapter, ChapterProgress, Story } from '@corvane/contract/story';

import { EMPTY_STORY } from '@/store/stories/story-selectors';

import { createStoryRun, type RunConditions } from './story-run';
import type { StoryScene } from '@/scenes/shared/story-scene';

const slide = { id: 1, type: 'video' } as const;
const quiz = { id: 1, type: 'true-false', title: '', data: { is_true: true } } as const;

const createChapter = (order: number, changes: Partial<Chapter> = {}): Chapter => ({
  id: 10 + order,
  order,
  title: '',
  image_url: '',
  introduction: { texts: ['Once'] },
  total_slides: 10,
  slides: Array(10).fill(slide),
  quizzes: [quiz],
  ...changes,
});

const DONE = { completed: true, completed_slides: true, last_slide: 9 };

type Progress = Record<number, Partial<ChapterProgress>>;
type Setting = Partial<Omit<RunConditions, 'story'>> & {
  progress?: Progress;
  isWon?: boolean;
  hero?: Story['main_character'];
  chapter?: Partial<Chapter>;
  /** The order of a chapter that the app couldn't read. */
  missing?: number;
};

/** A story of three chapters, which come in disorder. */
function openStory({ progress, isWon = false, hero = EMPTY_STORY.main_character, chapter, missing, ...rest }: Setting) {
  const story = {
    ...EMPTY_STORY,
    id: 1,
    main_character: hero,
    chapters: [2, 0, 1].filter((order) => order !== missing).map((order) => createChapter(order, chapter)),
    my_progress: progress && { ...EMPTY_STORY.my_progress, completed: isWon, chapters: progress },
  } as Story;
  return createStoryRun({ story, isLoggedIn: true, shouldHideChapterQuizzes: false, ...rest });
}

const START: StoryScene[] = ['story-info', 'chapter-introduction', 'slides'];
const QUIZZES: StoryScene[] = ['quizzes-intro', 'quizzes', 'chapter-finish'];
const BATTLE: StoryScene[] = ['boss-battle-intro', 'boss-battle', 'boss-battle-results'];

test.each<[string, Setting, number, StoryScene[]]>([
  ['a chapter in the middle', {}, 1, [...START, ...QUIZZES, 'continue-next-chapter']],
  ['the last one', {}, 2, [...START, ...QUIZZES, 'continue-next-chapter', ...BATTLE, 'unlock-character']],
  ['the first that can be read', { missing: 0 }, 0, [...START, ...QUIZZES, 'continue-next-chapter']],
  [
    'the last one, after one that nobody can read',
    { missing: 1 },
    1,
    [...START, ...QUIZZES, 'continue-next-chapter', ...BATTLE, 'unlock-character'],
  ],
  ['the last one, signed out', { isLoggedIn: false }, 2, [...START, ...QUIZZES, 'continue-next-chapter', ...BATTLE]],
  ['the last one, no hero', { hero: null }, 2, [...START, ...QUIZZES, 'continue-next-chapter', ...BATTLE]],
  ['the last one of a finished story', { progress: { 10: DONE }, isWon: true }, 2, [...START, ...QUIZZES]],
  ['without quizzes', { shouldHideChapterQuizzes: true }, 1, [...START, 'continue-next-chapter']],
  [
    'opened by a video',
    { chapter: { introduction_video_url: 'a.mp4' } },
    0,
    ['story-info', 'slides', ...QUIZZES, 'continue-next-chapter'],
  ],
  [
    'without an introduction',
    { chapter: { introduction: { texts: [] } } },
    0,
    ['story-info', 'slides', ...QUIZZES, 'continue-next-chapter'],
  ],
])('the scenes of a chapter: %s', (_case, setting, index, expected) => {
  const run = openStory(setting);
  run.openStory();
  run.moves.changeChapter({ index });
  expect(run.getPosition().currentScene.scene).toBe(expected[1]);
  run.moves.changeScene({ scene: 'story-info' });
  const scenes = expected.map(() => {
    const { scene } = run.getPosition().currentScene;
    run.moves.moveToNextScene();
    return scene;
  });
  expect(scenes).toEqual(expected);
  expect(run.getPosition().currentScene).toEqual({ index: 0, scene: 'story-info' });
});

test.each<[string, Setting, number, [chapterId: number, StoryScene, slide?: number]]>([
  ['never started', {}, 10, [10, 'chapter-introduction']],
  ['left at its fourth slide', { progress: { 10: { last_slide: 3 } } }, 10, [10, 'slides', 4]],
  ['all slides read', { progress: { 10: { last_slide: 9, completed_slides: true } } }, 10, [10, 'quizzes-intro']],
  [
    'all slides read, no quizzes',
    { progress: { 10: { last_slide: 9, completed_slides: true } }, shouldHideChapterQuizzes: true },
    10,
    [10, 'continue-next-chapter'],
  ],
  ['the last slide reported, but not all read', { progress: { 10: { last_slide: 9 } } }, 10, [10, 'slides', 9]],
  ['a slide that a link asks for', { initialSlideIndex: 5 }, 11, [11, 'slides', 5]],
  [
    'a slide that a link asks for, though only the battle is left',
    { initialSlideIndex: 5, progress: { 10: DONE, 11: DONE, 12: DONE } },
    10,
    [10, 'slides', 5],
  ],
  ['a slide that the chapter lacks', { initialSlideIndex: 50 }, 11, [11, 'slides', 9]],
  ['finished, and read again', { progress: { 10: DONE } }, 10, [10, 'chapter-introduction']],
  ['the battle is next', { progress: { 10: DONE, 11: DONE, 12: DONE } }, 10, [12, 'boss-battle-intro']],
  ['a chapter that the story lacks', {}, 99, [10, 'chapter-introduction']],
])('going on in a chapter: %s', (_case, setting, chapterId, [expectedId, scene, initialSlide]) => {
  const run = openStory(setting);
  run.openStory(chapterId);
  const { currentChapter, currentScene } = run.getPosition();
  expect([currentChapter.id, currentScene.scene, currentScene.initialSlide]).toEqual([expectedId, scene, initialSlide]);
  expect(currentScene.index).toBeGreaterThan(0);
});

test.each<[string, Progress | undefined, number]>([
  ['a new story', undefined, 10],
  ['the first chapter read', { 10: DONE }, 11],
  ['only the battle left', { 10: DONE, 11: DONE, 12: DONE }, 12],
])('the story info offers the next chapter: %s', (_case, progress, chapterId) => {
  const run = openStory({ progress });
  run.openStory();
  expect(run.getPosition()).toMatchObject({ currentChapter: { id: chapterId }, currentScene: { scene: 'story-info' } });
});

test('the next chapter is the next one that can be read', () => {
  const run = openStory({ missing: 1 });
  run.openStory();
  run.moves.moveToNextChapter();
  expect(run.getPosition().currentChapter.id).toBe(12);
  run.moves.moveToNextChapter();
  expect(run.getPosition().currentChapter.id).toBe(12);
});

test.each([{ slides: [] }, { quizzes: [] }])(
  'a chapter of which nothing could be read is passed over: %j',
  (content) => {
    const chapters = [createChapter(0), createChapter(1, content), createChapter(2)];
    const story = { ...EMPTY_STORY, id: 1, chapters } as Story;
    const run = createStoryRun({ story, isLoggedIn: true, shouldHideChapterQuizzes: false });
    run.openStory();
    expect(run.getPosition().currentChapter.id).toBe(10);
    run.moves.moveToNextChapter();
    expect(run.getPosition().currentChapter.id).toBe(12);
  },
);

test('nothing starts before the slides have come', () => {
  const run = openStory({ chapter: { slides: undefined } });
  run.openStory(10);
  run.moves.continueChapter(10);
  run.moves.changeChapter({ index: 1 });
  expect(run.getPosition()).toMatchObject({ currentChapter: { id: -1 }, currentScene: { scene: 'story-info' } });
});
