import { setChapterQuizAsCompleted, setChapterSlideAsCompleted } from '@/api/story-calls';
import { DailyGoalSource } from '@/foundation/enumerations';

import type { AppThunk } from '../app-thunk';
import { watchDailyGoal } from '../profile/daily-goal';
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

/** The chapter is done, and with it perhaps the day's goal. */
export const completeChapterQuiz =
  ({ story, chapter, pathId, onRequestSuccess, onRequestFail }: PassedQuiz): AppThunk<Promise<void>> =>
  (dispatch) => {
    const onTaken = dispatch(watchDailyGoal(DailyGoalSource.FinishChapter));
    const inStory = { storyId: story.id, chapterId: chapter.id };
    if (pathId) dispatch(incrementPathChapterProgress({ pathId, ...inStory }));
    return runRequest(async () => {
      await setChapterQuizAsCompleted({ chapterId: chapter.id, pathId });
      dispatch(completeChapterQuizAction(inStory));
      onRequestSuccess?.();
      onTaken();
    }, onRequestFail);
  };
