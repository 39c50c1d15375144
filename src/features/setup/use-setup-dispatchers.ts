import { NotificationService } from '@/api/notification-service';
import { watchSession } from '@/api/session-number';
import type { AppThunk } from '@/store/app-thunk';
import { useAppDispatch } from '@/store/hooks';
import {
  switchRemindersOn,
  updateNotificationsIdentifier,
  updateNotificationsTime,
} from '@/store/notifications/notification-thunks';
import { selectLoggedState } from '@/store/profile/profile-selectors';
import { fetchCurrentProfileInfo } from '@/store/session/session-thunks';
import { ONBOARDING_NOTIFICATION_HOURS } from '@/ui/onboarding/hour-picker/hour-picker-constants';

export type SetupDispatchers = {
  /** `onFinally` runs whatever the answer, also without an account. */
  requestNotificationsPermission: (options: { onFinally: () => void }) => Promise<void>;
  /** The callback runs whether the profile has come or not, and never without an account. */
  dispatchFetchCurrentProfileInfo: (options: { onFetchProfileSuccess: () => void }) => void;
  dispatchUpdateNotificationsTime: () => void;
};

export const SETUP_PERMISSION_LOCATION = 'setup-step-daily-routine';

const DEFAULT_HOUR = 9;

export const getReminderHour = (selectedHourIndex: number) =>
  ONBOARDING_NOTIFICATION_HOURS[selectedHourIndex] ?? DEFAULT_HOUR;

type SetupDispatchersOptions = {
  /** Names the place that asks for the permission to notify. */
  permissionLocation: string;
  selectedHourIndex: number;
};

/** What a setup asks of the phone and tells the server. Without an account, nothing is sent. */
export function useSetupDispatchers({
  permissionLocation,
  selectedHourIndex,
}: SetupDispatchersOptions): SetupDispatchers {
  const dispatch = useAppDispatch();
  return {
    async requestNotificationsPermission({ onFinally }) {
      await NotificationService.requestPermissions({ location: permissionLocation });
      dispatch(ifSignedIn(registerDevice)); // nobody waits for it
      onFinally();
    },
    dispatchFetchCurrentProfileInfo({ onFetchProfileSuccess: onSettled }) {
      dispatch(ifSignedIn(() => fetchCurrentProfileInfo({ onSuccess: onSettled, onFailure: onSettled })));
    },
    dispatchUpdateNotificationsTime() {
      dispatch(ifSignedIn(() => updateNotificationsTime({ hour: getReminderHour(selectedHourIndex) })));
    },
  };
}

const ifSignedIn =
  (createThunk: () => AppThunk<unknown>): AppThunk =>
  (dispatch, getState) => {
    if (selectLoggedState(getState())) void dispatch(createThunk());
  };

const registerDevice = (): AppThunk<Promise<void>> => async (dispatch) => {
  const isSameSession = watchSession();
  await dispatch(updateNotificationsIdentifier());
  if (isSameSession()) await dispatch(switchRemindersOn());
};
