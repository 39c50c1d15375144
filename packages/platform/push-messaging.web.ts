import { getHandedIn, listenToHandedIn } from './handed-in';
import type { PermissionStatus, PushMessaging } from './push-messaging-types';

const statusOf = (permission: NotificationPermission | undefined): PermissionStatus =>
  permission === 'granted' || permission === 'denied' ? permission : 'undetermined';

/** The settings of a device are kept under its token, so the browser has one, though no push can reach it. */
export const pushMessaging: PushMessaging = {
  getToken: () => Promise.resolve('browser'),
  getPermission: async () => statusOf(globalThis.Notification?.permission),
  requestPermission: async () => statusOf(await globalThis.Notification?.requestPermission()),
  setBackgroundMessageHandler: () => {},
  getLaunchNotification: async () => getHandedIn().notification,
  addTapListener: (onTap) => listenToHandedIn(({ notification }) => notification && onTap(notification)),
};
