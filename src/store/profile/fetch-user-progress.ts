import { toRequestError } from '@/api/request-types';
import { watchSession } from '@/api/session-number';
import { fetchUserProgress as requestUserProgress } from '@/api/user-calls';
import { syncStreakWidgetData } from '@/foundation/device/streak-widget';

import type { AppThunk } from '../app-thunk';
import { fetchUserProgressFulfilled, fetchUserProgressPending, fetchUserProgressRejected } from './profile-actions';
import { normalizeProgressResponse } from './profile-normalisers';
import type { UserProgress } from './profile-state';

type ProgressLoad = {
  /** Nothing is shown yet. */
  initialLoading?: boolean;
  /** Runs before the progress is stored. */
  onSuccess?: (
    progress: Pick<UserProgress, 'freezeOpportunityDays' | 'previousStreak' | 'currentStreak' | 'longestStreak'>,
  ) => void;
  onFailure?: () => void;
};

/** Loads streak and calendar, and hands them to the home-screen widget. Without an account it does nothing. */
export const fetchUserProgress =
  ({ initialLoading = false, onSuccess, onFailure }: ProgressLoad = {}): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!getState().profile.loggedIn) return;
    dispatch(fetchUserProgressPending({ initialLoading }));
    const isSameSession = watchSession();
    try {
      const progress = normalizeProgressResponse(await requestUserProgress());
      const { freezeOpportunityDays, previousStreak, currentStreak, longestStreak } = progress;
      onSuccess?.({ freezeOpportunityDays, previousStreak, currentStreak, longestStreak });
      dispatch(fetchUserProgressFulfilled(progress));

      const { currentUser } = getState().profile;
      void syncStreakWidgetData({
        currentStreak,
        dailyProgress: progress.dailyProgress,
        goalReachedToday: currentUser?.goalReachedToday ?? false,
        characterUrl: currentUser?.chosenCharacter?.no_background_image_url ?? null,
      });
    } catch (error) {
      onFailure?.();
      if (isSameSession()) dispatch(fetchUserProgressRejected({ error: toRequestError(error) }));
    }
  };
