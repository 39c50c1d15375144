import type { Chapter, Story } from '@corvane/contract/story';
import { useEffect, useEffectEvent } from 'react';

import { Analytics, Events } from '@/foundation/reports/analytics';
import { reloadStreakWidget } from '@/foundation/device/streak-widget';
import { useAppDispatch } from '@/store/hooks';
import { completeChapterQuiz } from '@/store/stories/story-thunks';

import { describeChapter } from '@/scenes/shared/describe-chapter';
import { FROM_HOME } from '@/scenes/shared/flow-props';
import type { CurrentScene } from '@/scenes/shared/story-scene';

type HiddenQuizzesOptions = {
  shouldHideChapterQuizzes: boolean;
  currentScene: CurrentScene;
  isLoggedIn: boolean;
  story: Story;
  currentChapter: Chapter;
  isCurrentChapterTheLastOne: boolean;
};

/** For readers who get no quizzes, the end of the slides completes a chapter. */
export function useHideChapterQuizzesEffects({
  shouldHideChapterQuizzes,
  currentScene,
  isLoggedIn,
  story,
  currentChapter: chapter,
  isCurrentChapterTheLastOne,
}: HiddenQuizzesOptions) {
  const dispatch = useAppDispatch();
  const completeChapter = useEffectEvent(() => {
    void dispatch(completeChapterQuiz({ story, chapter, onRequestSuccess: reloadStreakWidget }));
    const properties = {
      ...describeChapter({ story, currentChapter: chapter, pathData: FROM_HOME }),
      chapterTitle: chapter.title,
      isLastChapter: isCurrentChapterTheLastOne,
    };
    Analytics.logEvent(Events.story.finishChapter, properties, ['amplitude']);
  });

  const progress = story.my_progress?.chapters?.[chapter.id];
  const isJustRead = Boolean(progress?.completed_slides && !progress.completed);
  const isAtEnd = currentScene.scene === 'continue-next-chapter';
  const isComplete = shouldHideChapterQuizzes && isLoggedIn && isAtEnd && isJustRead;
  useEffect(() => {
    if (isComplete) completeChapter();
  }, [isComplete, chapter.id]);
}
