import { recordServiceCall } from './service-calls';

/**
 * What the app would share with a home-screen widget. The record holds the reader's access token, so nothing is written
 * before a widget reads it. Whoever adds one keeps the file out of Android's backups.
 */
export const setSharedPreference = async (group: string, key: string, value: string) =>
  recordServiceCall('shared-preferences', 'set', group, key, value);
