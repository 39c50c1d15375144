/*
 * Gives back the function that ends a chapter's quizzes. For a logged-in reader it first
 * dispatches the completion request; then, logged in or not, it logs the event and moves to the
 * next scene.
 */
import { Analytics, Events } from '@/foundation/reports/analytics';
import { reloadStreakWidget } from '@/foundation/device/streak-widget';
import { showFailureToast } from '@/foundation/show-failure-toast';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectLoggedState } from '@/store/profile/profile-selectors';
import { isCinematicOverhaul } from '@/store/stories/story-progress';
import { completeChapterQuiz } from '@/store/stories/story-thunks';

import { describeChapter } from '@/scenes/shared/describe-chapter';
import type { ChapterSceneProps } from '@/scenes/shared/flow-props';

/** Reports the chapter as passed and moves on at once, whatever becomes of the report. */
export function useFinishChapter({ navigation, storyData, pathData }: ChapterSceneProps) {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(selectLoggedState);

  // A new function comes with each render and holds that render's props and login state, so a
  // caller that stores it must take care to use the latest one.
  return () => {
    const { story, currentChapter: chapter } = storyData;
    if (isLoggedIn) {
      void dispatch(
        completeChapterQuiz({
          story,
          chapter,
          pathId: pathData.path?.id,
          onRequestSuccess: reloadStreakWidget,
          // Wrapped so that whatever the thunk passes to its callback does not reach the toast as
          // an argument.
          onRequestFail: () => showFailureToast(),
        }),
      );
    }
    Analytics.logEvent(Events.story.finishChapter, getEventProperties({ storyData, pathData }), ['amplitude']);
    navigation.moveToNextScene();
  };
}

/**
 * Spreading `false` adds no keys, so `type` is present only for a story that passes the cinematic
 * check.
 */
function getEventProperties({ storyData, pathData }: Pick<ChapterSceneProps, 'storyData' | 'pathData'>) {
  const { story, currentChapter: chapter, isCurrentChapterTheLastOne } = storyData;
  return {
    ...describeChapter({ story, currentChapter: chapter, pathData }),
    chapterTitle: chapter.title,
    isLastChapter: isCurrentChapterTheLastOne,
    ...(isCinematicOverhaul(story) && { type: 'cinematic-overhaul' }),
  };
}
