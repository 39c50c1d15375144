import type { Chapter, ChapterProgress, Story } from '@corvane/contract/story';

import { getChapterProgressPercentage, getChapterSceneAndSlide, isUserInBossBattle } from './story-progress';

const CHAPTERS = [1, 2].map((id): Chapter => ({ id, order: id - 1, title: '', image_url: '', total_slides: 10 }));
const DONE = { completed: true, completed_slides: true, last_slide: 9 };
const read = (last_slide: number, completed_slides = false) => ({ completed: false, completed_slides, last_slide });

type Entries = Record<number, Pick<ChapterProgress, 'completed' | 'completed_slides' | 'last_slide'>>;

function storyWith(entries?: Entries, completed = false): Pick<Story, 'chapters' | 'my_progress'> {
  const chapters = Object.fromEntries(
    Object.entries(entries ?? {}).map(([id, entry]) => [id, { ...entry, completed_at: '', last_read: '' }]),
  );
  return { chapters: CHAPTERS, my_progress: entries && { completed, completed_at: '', last_read: '', chapters } };
}

test.each<[string, Entries | undefined, object, number | undefined]>([
  ['nothing was read', undefined, { scene: 'chapter-introduction' }, undefined],
  ['the first slide was read', { 1: read(0) }, { scene: 'slides', slide: 1 }, 0.09],
  ['nothing of a started chapter was read', { 1: read(-1) }, { scene: 'chapter-introduction' }, undefined],
  ['the slides are done', { 1: read(4, true) }, { scene: 'quizzes-intro' }, 0.45],
  ['the last slide lies beyond the chapter', { 1: read(10) }, { scene: 'chapter-introduction' }, 1],
  ['the chapter is done', { 1: DONE }, { scene: 'chapter-introduction' }, undefined],
  ['every chapter is done', { 1: DONE, 2: DONE }, { scene: 'boss-battle-intro' }, undefined],
])('a chapter goes on at its place when %s', (_, entries, start, share) => {
  const story = storyWith(entries);
  expect(getChapterSceneAndSlide({ story, chapter: CHAPTERS[0] })).toEqual(start);
  expect(getChapterProgressPercentage({ story, chapter: CHAPTERS[0] })).toBe(share);
});

test('the boss battle follows the last chapter, once, and a film takes the place of the introduction', () => {
  expect(isUserInBossBattle(storyWith({ 2: DONE }))).toBe(true);
  expect(isUserInBossBattle(storyWith({ 1: DONE }))).toBe(false);
  expect(isUserInBossBattle({ ...storyWith({ 1: DONE }), chapters: CHAPTERS.toReversed() })).toBe(false);
  expect(isUserInBossBattle(storyWith({ 1: DONE, 2: DONE }, true))).toBe(false);
  expect(isUserInBossBattle({ ...storyWith({}), chapters: [] })).toBe(false);
  const chapter = { ...CHAPTERS[0], introduction_video_url: 'film.mp4' };
  expect(getChapterSceneAndSlide({ story: storyWith(), chapter })).toEqual({ scene: 'slides' });
});
