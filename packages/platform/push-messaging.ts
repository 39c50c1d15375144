import {
  addNotificationResponseReceivedListener,
  AndroidImportance,
  clearLastNotificationResponse,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  getPermissionsAsync,
  type NotificationResponse,
  requestPermissionsAsync,
  setNotificationChannelAsync,
} from 'expo-notifications';
import { Platform } from 'react-native';

import type { PushMessaging, TappedNotification } from './push-messaging-types';
import { recordServiceCall } from './service-calls';

export const pushMessaging: PushMessaging = {
  async getToken() {
    await ensureChannel();
    const { data }: { data: unknown } = await getDevicePushTokenAsync();
    return String(data);
  },
  getPermission: async () => (await getPermissionsAsync()).status,
  async requestPermission() {
    await ensureChannel();
    return (await requestPermissionsAsync()).status;
  },
  // The system shows messages by itself, so none has to wake the app.
  setBackgroundMessageHandler: () => recordServiceCall('push-messaging', 'setBackgroundMessageHandler'),
  async getLaunchNotification() {
    const response = getLastNotificationResponse();
    if (!response) return undefined;
    clearLastNotificationResponse(); // or it would be told again when the app's code is loaded anew
    return readTap(response);
  },
  addTapListener(onTap) {
    const subscription = addNotificationResponseReceivedListener((response) => onTap(readTap(response)));
    return () => subscription.remove();
  },
};

function readTap({ notification: { request } }: NotificationResponse): TappedNotification {
  const { identifier: id, content, trigger } = request;
  const { title, subtitle, body } = content;
  // iPhones keep here what the sender wrote, and leave next to nothing of it in the content.
  const payload = trigger && 'payload' in trigger ? trigger.payload : undefined;
  return { id, title, subtitle, body, data: payload ?? content.data };
}

/** Android asks for the permission, and gives a token, only once there is a channel. */
async function ensureChannel() {
  if (Platform.OS !== 'android') return;
  await setNotificationChannelAsync('default', { name: 'Notifications', importance: AndroidImportance.DEFAULT });
}
