import type { AppThunk } from '@/store/app-thunk';
import { useAppDispatch } from '@/store/hooks';
import { switchRemindersOn, updateNotificationsTime } from '@/store/notifications/notification-thunks';
import type { OnboardingSelectedValues } from '@/store/onboarding/stored-funnel';
import { stringsToTopicData } from '@/store/onboarding/strings-to-topic-data';
import { updateUserHashtags } from '@/store/profile/account-thunks';
import { setProgressiveOnboardingTooltips } from '@/store/profile/profile-map-thunks';
import { selectUserProfileData } from '@/store/profile/profile-selectors';
import { ONBOARDING_NOTIFICATION_HOURS } from '@/ui/onboarding/hour-picker/hour-picker-constants';

import { useOnboardingContext } from '../state/onboarding-context';

/** Sends what has been answered so far. Nobody waits for it, and a failure holds nobody up. */
export function useSendOnboardingData() {
  const { getLatestAnswers } = useOnboardingContext();
  const dispatch = useAppDispatch();
  return function sendOnboardingData() {
    dispatch(sendAnswers(getLatestAnswers()));
  };
}

const sendAnswers =
  (answers: OnboardingSelectedValues): AppThunk =>
  (dispatch, getState) => {
    if (!getState().profile.loggedIn) return;
    const { id: userId } = selectUserProfileData(getState());
    const topics = answers.chooseTopics?.map(({ name }) => name) ?? [];
    dispatch(sendHour(answers));
    void dispatch(setProgressiveOnboardingTooltips({ userId }));
    dispatch(sendPermission(answers));
    void dispatch(
      updateUserHashtags({ hashtags: stringsToTopicData(topics), isNewUser: true, exp: 'ab_today_weather' }),
    );
  };

/** For a list that asks for the hour after the other answers have been sent. */
export const sendReminder =
  (answers: OnboardingSelectedValues): AppThunk =>
  (dispatch, getState) => {
    if (!getState().profile.loggedIn) return;
    dispatch(sendHour(answers));
    dispatch(sendPermission(answers));
  };

const sendHour =
  ({ notificationHour }: OnboardingSelectedValues): AppThunk =>
  (dispatch, getState) => {
    const hour = ONBOARDING_NOTIFICATION_HOURS[notificationHour ?? -1];
    const { id: userId } = selectUserProfileData(getState());
    if (hour !== undefined) void dispatch(updateNotificationsTime({ hour, userId }));
  };

const sendPermission =
  ({ hasAcceptedNotificationsPermission }: OnboardingSelectedValues): AppThunk =>
  (dispatch) => {
    if (hasAcceptedNotificationsPermission) void dispatch(switchRemindersOn());
  };
