import { API_CONTROLLER } from '@/api/api-controller';
import { getUnreadNotifications, getUserNotifications } from '@/api/notification-calls';
import { NotificationService } from '@/api/notification-service';
import { watchSession } from '@/api/session-number';
import * as calls from '@/api/user-calls';

import type { AppThunk } from '../app-thunk';
import {
  normalizeNotifications,
  normalizeNotificationsMetaRequest,
  type UserNotification,
} from './notification-normalisers';
import { createQueue } from '../profile/create-queue';
import * as actions from '../profile/profile-actions';
import { type ProfileNotifications, transformToNotificationConfigApi } from '../profile/profile-normalisers';
import { selectCurrentUserId } from '../profile/profile-selectors';

type SettingsEdit = {
  updateNotificationsData: Omit<Partial<ProfileNotifications>, 'notificationsToken'>;
  /** The old settings stay. */
  onFailure?: () => void;
};

/** Of two quick changes of a setting, the later one must be the last to arrive. */
const inSettingsQueue = createQueue();

export const updateNotificationsConfig =
  ({ updateNotificationsData, onFailure }: SettingsEdit): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    inSettingsQueue(async () => {
      const isSameSession = watchSession();
      const notificationsToken =
        getState().profile.notificationsToken || (await NotificationService.getFirebaseToken());
      if (!notificationsToken) return onFailure?.(); // without push messages there is no device to change
      try {
        await calls.updateNotificationsConfig(
          transformToNotificationConfigApi(updateNotificationsData),
          notificationsToken,
        );
        const notificationsConfig = { notificationsToken, ...updateNotificationsData };
        if (isSameSession()) dispatch(actions.updateNotificationsConfigAction({ notificationsConfig }));
      } catch {
        if (isSameSession()) onFailure?.();
      }
    });

export const switchRemindersOn = () =>
  updateNotificationsConfig({
    updateNotificationsData: { notificationsOn: true, timezone: String(calls.getTimezoneOffset()) },
  });

export const updateNotificationsTime =
  ({ hour, userId, onFailure }: { hour: number; userId?: number; onFailure?: () => void }): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    inSettingsQueue(async () => {
      if (hour === getState().profile.notificationsTime) return;
      const isSameSession = watchSession();
      try {
        await calls.updateNotificationsTime(userId ?? selectCurrentUserId(getState()) ?? -1, hour);
        if (!isSameSession()) return;
        dispatch(actions.updateNotificationsConfigAction({ notificationsConfig: { notificationsTime: hour } }));
      } catch {
        if (isSameSession()) onFailure?.(); // the old hour stays
      }
    });

/** Registers the device's push token with the server. */
export const updateNotificationsIdentifier = (): AppThunk<Promise<void>> => async (dispatch) => {
  if (!API_CONTROLLER.getAuthToken()) return;
  dispatch(actions.updateNotificationsIdentifierPending());
  const notificationsToken = await NotificationService.getFirebaseToken();
  if (!notificationsToken) {
    dispatch(actions.updateNotificationsIdentifierRejected({ error: 'Empty FCM token — skipping update.' }));
    return;
  }
  const offset = calls.getTimezoneOffset();
  try {
    await calls.updateNotificationsIdentifier(notificationsToken, offset);
    const notificationsConfig = { notificationsToken, timezone: String(offset) };
    dispatch(actions.updateNotificationsIdentifierFulfilled({ notificationsConfig }));
  } catch (failure) {
    dispatch(actions.updateNotificationsIdentifierRejected({ error: describe(failure) }));
  }
};

function describe(failure: unknown) {
  if (failure instanceof Error) return failure.message;
  return typeof failure === 'string' ? failure : JSON.stringify(failure);
}

type Notifications = (
  meta: ReturnType<typeof normalizeNotificationsMetaRequest>,
  notifications: UserNotification[],
) => void;

export const fetchInitialNotifications =
  (onSuccess?: Notifications, onFailure?: () => void): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      const reply = await getUserNotifications();
      const notifications = normalizeNotifications(reply.notifications);
      dispatch(actions.fetchInitialNotificationsAction({ notifications }));
      onSuccess?.(normalizeNotificationsMetaRequest(reply.meta), notifications);
    } catch {
      onFailure?.();
    }
  };

export const fetchCurrentUnreadNotifications = (): AppThunk<Promise<void>> => async (dispatch) => {
  try {
    const { count } = await getUnreadNotifications();
    if (count > 0) dispatch(actions.fetchCurrentUnreadNotificationsAction({ currentUnreadNotifications: count }));
  } catch {
    // Nobody waits for the count.
  }
};
