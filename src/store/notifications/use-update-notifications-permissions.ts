import { useEffect } from 'react';

import { NotificationService } from '@/api/notification-service';
import { updateNotificationsConfig } from '@/api/user-calls';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storage';

import type { AppThunk } from '../app-thunk';
import { useAppDispatch, useAppSelector } from '../hooks';
import { selectIsCurrentProfileInfoFetched } from '../profile/profile-selectors';

/** Tells the server, whenever the profile has come, if the device has begun or ceased to let notifications through. */
export function useUpdateNotificationsPermissions() {
  const dispatch = useAppDispatch();
  const isFetched = useAppSelector(selectIsCurrentProfileInfoFetched);
  useEffect(() => {
    if (isFetched) void dispatch(reportPermission());
  }, [isFetched, dispatch]);
}

const reportPermission = (): AppThunk<Promise<void>> => async (_, getState) => {
  const token = getState().profile.notificationsToken || (await NotificationService.getFirebaseToken());
  const isEnabled = await NotificationService.areNotificationsEnabled();
  if (!token || isEnabled === getStorageValue('device_notifications_enabled')) return;
  try {
    await updateNotificationsConfig({ device_notifications_enabled: isEnabled }, token);
    setStorageValue('device_notifications_enabled', isEnabled);
  } catch {
    // The next profile tries again.
  }
};
