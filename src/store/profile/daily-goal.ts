import type { DailyGoalSource } from '@/foundation/enumerations';
import { getLocalDay } from '@/foundation/device/local-day';
import { upward } from '@/foundation/upward-calls';

import type { AppThunk } from '../app-thunk';
import { fetchCurrentProfileInfo } from './fetch-current-profile-info';
import { dayEndedAction } from './profile-actions';

/** Takes back yesterday's goal. Tells whether the phone's day or time zone is another than the profile's. */
const endPastDay = (): AppThunk<boolean> => (dispatch, getState) => {
  const { profileDay } = getState().profile;
  if (!profileDay) return false;
  const { date, offset } = getLocalDay();
  if (date > profileDay.date) dispatch(dayEndedAction());
  return date !== profileDay.date || offset !== profileDay.offset;
};

/** For whenever the reader comes back: the app may have been open since yesterday, or have crossed an ocean. */
export const noticeNewDay = (): AppThunk => (dispatch, getState) => {
  if (getState().profile.loggedIn && dispatch(endPastDay())) void dispatch(fetchCurrentProfileInfo());
};

/** User and date of the goal that was reported last in this run. */
let lastReported = '';

/**
 * Call it before a report that may reach the day's goal, and what it returns when the server has taken that report:
 * the profile is loaded anew, and a goal that was reached in between is told once, however many reports were under way.
 */
export const watchDailyGoal =
  (source: DailyGoalSource): AppThunk<() => void> =>
  (dispatch, getState) => {
    dispatch(endPastDay());
    const { currentUser, userProgress } = getState().profile;
    const wasReached = currentUser?.goalReachedToday ?? false;
    const { freezeOpportunityDays } = userProgress;
    return () =>
      void dispatch(
        fetchCurrentProfileInfo({
          onProgressSuccess({ userData, currentStreak, longestStreak }) {
            const goal = `${userData.id} ${getLocalDay().date}`;
            if (wasReached || !userData.goalReachedToday || goal === lastReported) return;
            lastReported = goal;
            upward('onGoalReached')(currentStreak, longestStreak, freezeOpportunityDays, source);
          },
        }),
      );
  };
