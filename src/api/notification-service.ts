import { pushMessaging } from '@corvane/platform/push-messaging';
import { Platform } from 'react-native';

import { Analytics } from '@/foundation/reports/analytics';
import { Events } from '@/foundation/reports/events';
import { withTimeLimit } from '@/foundation/with-time-limit';

/** A phone that can't reach its push service may wait for ever, and settings wait for the token. */
const LONGEST_REGISTRATION_MS = 10_000;

/** `location` names the place in the app that asks. */
type PermissionRequest = { location?: string };

async function requestPermission(device: 'android' | 'iOS', { location }: PermissionRequest = {}): Promise<boolean> {
  try {
    const result = (await pushMessaging.requestPermission()) === 'granted';
    const properties = { result, ...(location !== undefined && { location }), device };
    Analytics.logEvent(Events.configuration.requestNotificationsPermission, properties, ['amplitude']);
    return result;
  } catch {
    return false;
  }
}

/** The device's push token and its permission to show notifications. No operation fails. */
export const NotificationService = {
  /** Empty when the device has none. */
  getFirebaseToken: (): Promise<string> =>
    withTimeLimit(pushMessaging.getToken(), LONGEST_REGISTRATION_MS, 'no push token').catch(() => ''),
  areNotificationsEnabled: (): Promise<boolean> =>
    pushMessaging.getPermission().then(
      (status) => status === 'granted',
      () => false,
    ),
  requestPermissions: (options?: PermissionRequest) =>
    requestPermission(Platform.OS === 'ios' ? 'iOS' : 'android', options),
  requestPermissionsIOS: (options?: PermissionRequest) => requestPermission('iOS', options),
  /** What a push does is decided where links and pushes are handled. */
  onMessageReceived() {},
  initFirebaseNotifications: () => pushMessaging.setBackgroundMessageHandler(NotificationService.onMessageReceived),
};

NotificationService.initFirebaseNotifications();
