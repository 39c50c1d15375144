import type { StoriesReply } from '@corvane/contract/story';
import type { UpcomingStoryVote } from '@corvane/contract/vote';

import * as calls from '@/api/story-calls';

import type { AppThunk } from '../app-thunk';
import { fetchCurrentProfileInfo } from '../profile/fetch-current-profile-info';
import { type HomeSection, normalizeSectionsApiResponse } from './home-sections';
import { incrementPathStoryProgress } from '../paths/paths-slice';
import { type RequestCallbacks, runRequest } from '../run-request';
import {
  completeStoryAction,
  fetchAllStoriesAction,
  fetchHomeAction,
  fetchStoryAction,
  rateStoryAction,
} from './stories-slice';

export { completeChapterQuiz, completeChapterSlide } from './chapter-thunks';

export const fetchStory =
  ({ storyId, onRequestSuccess, onRequestFail }: RequestCallbacks & { storyId: number }): AppThunk<Promise<void>> =>
  (dispatch) =>
    runRequest(async () => {
      const { story } = await calls.getStory(storyId);
      dispatch(fetchStoryAction({ story }));
      onRequestSuccess?.();
    }, onRequestFail);

/** The sections aren't stored, only what is in them: the home screen keeps them. */
export const fetchHome =
  ({ onRequestSuccess, onRequestFail }: RequestCallbacks<{ sections: HomeSection[] }> = {}): AppThunk<Promise<void>> =>
  (dispatch) =>
    runRequest(async () => {
      const reply = await calls.getHome();
      const { sections, ...content } = normalizeSectionsApiResponse({ sectionsApiResponse: reply.sections });
      dispatch(fetchHomeAction(content));
      onRequestSuccess?.({ sections });
    }, onRequestFail);

export const rateStory =
  ({ onRequestSuccess, onRequestFail, ...rating }: RequestCallbacks & calls.StoryRating): AppThunk<Promise<void>> =>
  (dispatch) =>
    runRequest(async () => {
      await calls.rateStory(rating);
      dispatch(rateStoryAction({ storyId: rating.storyId, rating: rating.rating }));
      onRequestSuccess?.();
    }, onRequestFail);

type AllStories = RequestCallbacks<StoriesReply> & { nextFetchUrl?: string };

/** The caller sees the reply before its stories are stored. */
export const fetchAllStories =
  ({ nextFetchUrl, onRequestSuccess, onRequestFail }: AllStories = {}): AppThunk<Promise<void>> =>
  (dispatch) =>
    runRequest(async () => {
      const reply = await calls.getAllStories(nextFetchUrl);
      onRequestSuccess?.(reply);
      dispatch(fetchAllStoriesAction({ stories: reply.stories }));
    }, onRequestFail);

type VoteRequest = RequestCallbacks<UpcomingStoryVote> & { id: number };

export const fetchUpcomingStoryVote =
  ({ id, onRequestSuccess, onRequestFail }: VoteRequest): AppThunk<Promise<void>> =>
  () =>
    runRequest(async () => {
      const reply = await calls.getUpcomingStoryVote({ id });
      onRequestSuccess?.(reply);
    }, onRequestFail);

type BossBattle = RequestCallbacks & { storyId: number; hasWon: boolean; pathId?: number };

let newestReport: Promise<void> | undefined;

/** Until the newest result of a story's battle was taken, or refused: only then does the store know of a win. */
export const whenBossBattleReported = async () => newestReport;

export const finishBossBattle =
  ({ storyId, hasWon, pathId, onRequestSuccess, onRequestFail }: BossBattle): AppThunk<Promise<void>> =>
  (dispatch) => {
    newestReport = runRequest(async () => {
      await calls.updateBossBattleResults({ storyId, hasWon, pathId });
      if (hasWon) dispatch(completeStoryAction({ storyId }));
      if (hasWon && pathId) dispatch(incrementPathStoryProgress({ pathId, storyId }));
      void dispatch(fetchCurrentProfileInfo());
      onRequestSuccess?.();
    }, onRequestFail);
    return newestReport;
  };
