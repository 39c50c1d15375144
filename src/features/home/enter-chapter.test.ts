import { clearServiceCalls, getServiceCalls } from '@corvane/platform/service-calls';

import { navigateToChapterUnavailableDrawerPage, navigateToStoryPage } from '@/navigation/navigation';
import { createStory, finishStory } from '@/testing/stories';
import { numberToRoman } from '@/ui/chapter/number-to-roman';

import { arrangeChapters } from './chapter-row';
import { enterChapter } from './enter-chapter';
import { describeStoryProgress } from './story-progress-text';

jest.mock('@/navigation/navigation', () => ({
  navigateToStoryPage: jest.fn(),
  navigateToChapterUnavailableDrawerPage: jest.fn(),
}));

const countStarts = () =>
  getServiceCalls('product-analytics').filter(({ values }) => values[0] === 'Start Story').length;

beforeEach(() => {
  jest.clearAllMocks();
  clearServiceCalls();
});

test('chapters still to read come first, and a later one names the chapter before it', () => {
  const story = createStory(3, { chapters: 5, finished: [1, 2] });
  const row = arrangeChapters(story);
  expect(row.map(({ chapter }) => numberToRoman(chapter.order + 1))).toEqual(['III', 'IV', 'V', 'I', 'II']);
  expect(row.findIndex(({ startsFinishedGroup }) => startsFinishedGroup)).toBe(3);
  expect(describeStoryProgress(story).text).toBe('3 CHAPTERS LEFT');

  const [first, , third, , fifth] = story.chapters;
  enterChapter(story, fifth);
  expect(navigateToChapterUnavailableDrawerPage).toHaveBeenCalledWith({
    props: { story, currentChapter: third, chapter: fifth, isStoryInProgress: true },
  });
  enterChapter(story, first);
  expect(navigateToStoryPage).toHaveBeenLastCalledWith({ props: { storyId: 3, chapterId: 1 } });
  expect(countStarts()).toBe(0);
  enterChapter(story, third);
  expect(navigateToStoryPage).toHaveBeenLastCalledWith({ props: { storyId: 3, chapterId: 3 } });
  expect(countStarts()).toBe(1);
});

test.each([
  ['NOT STARTED YET', createStory(3), { storyId: 3 }],
  ['1 CHAPTER LEFT', createStory(3, { finished: [1, 2] }), { storyId: 3, chapterId: 3 }],
  ['BOSS BATTLE NEXT', createStory(3, { finished: [1, 2, 3] }), { storyId: 3 }],
])('%s: the third chapter opens the story at the right place', (text, story, props) => {
  expect(describeStoryProgress(story).text).toBe(text);
  enterChapter(story, story.chapters[2]);
  expect(navigateToStoryPage).toHaveBeenLastCalledWith({ props });
});

test('a finished story says so', () => {
  expect(describeStoryProgress(finishStory(createStory(3)))).toEqual({ text: 'STORY COMPLETE', isDone: true });
});
