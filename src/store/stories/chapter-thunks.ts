import { setChapterQuizAsCompleted, setChapterSlideAsCompleted } from '@/api/story-calls';
import { DailyGoalSource } from '@/foundation/enumerations';
import { upward } from '@/foundation/upward-calls';

import type { AppThunk } from '../app-thunk';
import { fetchCurrentProfileInfo } from '../profile/fetch-current-profile-info';
import { incrementPathChapterProgress, markPathChapterSlidesCompleted } from '../paths/paths-slice';
import { type RequestCallbacks, runRequest } from '../run-request';
import { completeChapterQuizAction, completeChapterSlideAction } from './stories-slice';

type SeenSlide = RequestCallbacks & {
  storyId: number;
  chapterId: number;
  slideIndex: number;
  /** Of the learning path in which the story was opened. */
  pathId?: number;
  isLastSlide?: boolean;
};

/** The mark in a path is set at once and stays, whatever the server answers. */
export const completeChapterSlide =
  (slide: SeenSlide): AppThunk<Promise<void>> =>
  (dispatch) => {
    const { storyId, chapterId, slideIndex, pathId, isLastSlide, onRequestSuccess, onRequestFail } = slide;
    if (pathId && isLastSlide) dispatch(markPathChapterSlidesCompleted({ pathId, storyId, chapterId }));
    return runRequest(async () => {
      await setChapterSlideAsCompleted({ chapterId, slideIndex, pathId });
      dispatch(completeChapterSlideAction({ storyId, chapterId, slideIndex }));
      onRequestSuccess?.();
    }, onRequestFail);
  };

type PassedQuiz = RequestCallbacks & { story: { id: number }; chapter: { id: number }; pathId?: number };

/** The chapter is done. This is also where the app notices that the day's goal has just been reached. */
export const completeChapterQuiz =
  ({ story, chapter, pathId, onRequestSuccess, onRequestFail }: PassedQuiz): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    const { currentUser, userProgress } = getState().profile;
    const wasGoalReached = currentUser?.goalReachedToday ?? false;
    const { freezeOpportunityDays } = userProgress;
    const inStory = { storyId: story.id, chapterId: chapter.id };
    if (pathId) dispatch(incrementPathChapterProgress({ pathId, ...inStory }));
    return runRequest(async () => {
      await setChapterQuizAsCompleted({ chapterId: chapter.id, pathId });
      dispatch(completeChapterQuizAction(inStory));
      onRequestSuccess?.();
      void dispatch(
        fetchCurrentProfileInfo({
          onProgressSuccess({ userData, currentStreak, longestStreak }) {
            if (wasGoalReached || !userData.goalReachedToday) return;
            upward('onGoalReached')(currentStreak, longestStreak, freezeOpportunityDays, DailyGoalSource.FinishChapter);
          },
        }),
      );
    }, onRequestFail);
  };
