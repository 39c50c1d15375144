import type { Story } from '@corvane/contract/story';

import { sortChapters } from '@/store/stories/sort-chapters';
import { getChapterProgressPercentage, isChapterCompleted, isStoryCompleted } from '@/store/stories/story-progress';

/** So that the bar of a story that has just begun isn't empty. */
const HEAD_START = 5;

export type ChapterState = 'completed' | 'current' | 'unavailable';

/** What the game-like progress display tells of a story. Percentages are from 0 to 100. */
export function summarizeStoryProgress(story: Pick<Story, 'chapters' | 'my_progress'>) {
  const chapters = sortChapters(story.chapters);
  const isCompleted = chapters.map(({ id }) => isChapterCompleted({ story, chapterId: id }));
  const completedChapters = isCompleted.filter(Boolean).length;
  const currentChapterIndex = isCompleted.indexOf(false);
  const current = chapters.at(currentChapterIndex);
  const share = (currentChapterIndex >= 0 && current && getChapterProgressPercentage({ story, chapter: current })) || 0;

  return {
    chapterStates: isCompleted.map((isDone, index): ChapterState => {
      if (isDone) return 'completed';
      return index === currentChapterIndex ? 'current' : 'unavailable';
    }),
    chaptersLeft: chapters.length - completedChapters,
    isBossBattleAvailable: chapters.length > 0 && currentChapterIndex === -1 && !isStoryCompleted(story),
    progressPercentage:
      chapters.length > 0
        ? Math.min(100, ((completedChapters + share) / chapters.length) * 100 + HEAD_START)
        : HEAD_START,
  };
}
