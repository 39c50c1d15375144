import {
  AndroidImportance,
  getDevicePushTokenAsync,
  getPermissionsAsync,
  requestPermissionsAsync,
  setNotificationChannelAsync,
} from 'expo-notifications';
import { Platform } from 'react-native';

import type { PushMessaging } from './push-messaging-types';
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
  // Stand-in: no message wakes the app yet. Whoever handles pushes registers a background task here.
  setBackgroundMessageHandler: () => recordServiceCall('push-messaging', 'setBackgroundMessageHandler'),
};

/** Android asks for the permission, and gives a token, only once there is a channel. */
async function ensureChannel() {
  if (Platform.OS !== 'android') return;
  await setNotificationChannelAsync('default', { name: 'Notifications', importance: AndroidImportance.DEFAULT });
}
