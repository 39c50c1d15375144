import { createStory, finishStory } from '@/testing/stories';
import { summarizeStoryProgress } from '@/ui/chapter/story-progress-summary';

import { updateChaptersProgress } from './update-chapters-progress';

test('finished stories leave the section, those begun elsewhere join it, and one without chapters is left out', () => {
  const section = { label: 'Go on', objects: [createStory(1), createStory(2), createStory(3, { chapters: 0 })] };
  const readOn = createStory(2, { begun: 1 });
  const updated = updateChaptersProgress(section, [
    finishStory(createStory(1)),
    readOn,
    createStory(4),
    createStory(5, { finished: [1] }),
  ]);
  expect(updated.objects.map(({ id }) => id)).toEqual([2, 5]);
  expect(updated.objects[0].my_progress).toBe(readOn.my_progress);
  expect(updated.label).toBe('Go on');
});

test.each([
  ['half of the second of four chapters', createStory(1, { chapters: 4, finished: [1], begun: 2 }), 42.5, 3],
  ['nothing', createStory(1, { chapters: 4 }), 5, 4],
  ['every chapter', createStory(1, { finished: [1, 2, 3] }), 100, 0],
  ['a story without chapters', createStory(1, { chapters: 0 }), 5, 0],
])('the bar of a reader who has read %s', (_, story, progressPercentage, chaptersLeft) => {
  expect(summarizeStoryProgress(story)).toMatchObject({ progressPercentage, chaptersLeft });
});
