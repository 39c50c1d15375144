import type { Chapter, Story } from '@corvane/contract/story';

import { sortChapters } from '@/store/stories/sort-chapters';
import { isChapterCompleted } from '@/store/stories/story-progress';

export type ChapterRowEntry = {
  chapter: Chapter;
  isCompleted: boolean;
  /** The finished chapters begin here, behind those still to read. */
  startsFinishedGroup: boolean;
};

/** A story's chapters with those still to read first. The first entry is the one to go on with. */
export function arrangeChapters(story: Pick<Story, 'chapters' | 'my_progress'>): ChapterRowEntry[] {
  const entries = sortChapters(story.chapters).map((chapter) => ({
    chapter,
    isCompleted: isChapterCompleted({ story, chapterId: chapter.id }),
  }));
  const unfinished = entries.filter(({ isCompleted }) => !isCompleted);
  const finished = entries.filter(({ isCompleted }) => isCompleted);
  return [...unfinished, ...finished].map((entry, index) => ({
    ...entry,
    startsFinishedGroup: index > 0 && index === unfinished.length,
  }));
}
