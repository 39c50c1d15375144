import type { Chapter, Story } from '@corvane/contract/story';

import { EMPTY_CHAPTER } from '@/foundation/placeholder-content';
import { isChapterCompleted, isStoryCompleted } from '@/store/stories/story-progress';

/** Their numbers may have gaps: a chapter that the app can't read is left out. */
export const findNextChapter = (chapters: Chapter[], { order }: Chapter) =>
  chapters.find((chapter) => chapter.order > order);

/** The chapter that the reader comes to next. A story that only waits for its boss battle stays at its last one. */
export function calculateCurrentChapter({ story, chaptersProp }: { story: Story; chaptersProp: Chapter[] }): Chapter {
  const isDone = ({ id }: Chapter) => isChapterCompleted({ story, chapterId: id });
  const last = chaptersProp.at(-1);
  if (last && !isStoryCompleted(story) && isDone(last)) return last;
  return chaptersProp.find((chapter) => !isDone(chapter)) ?? chaptersProp[0] ?? EMPTY_CHAPTER;
}
