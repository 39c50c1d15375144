import type { Story } from '@corvane/contract/story';

import { isChapterCompleted, isUserInBossBattle } from '@/store/stories/story-progress';
import { COMMON_STRINGS } from '@/texts/common-strings';

/** How far the reader is in a story, in one line. */
export function describeStoryProgress(story: Pick<Story, 'chapters' | 'my_progress'>) {
  const { bossBattleNext, chapterLeft, chaptersLeft, completed, notStarted } = COMMON_STRINGS.homeScene.storyProgress;
  if (!story.my_progress) return { text: notStarted, isDone: false };
  if (story.my_progress.completed) return { text: completed, isDone: true };
  if (isUserInBossBattle(story)) return { text: bossBattleNext, isDone: false };
  const left = story.chapters.filter(({ id }) => !isChapterCompleted({ story, chapterId: id })).length;
  return { text: `${left} ${left === 1 ? chapterLeft : chaptersLeft}`, isDone: false };
}
