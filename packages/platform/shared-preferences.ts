import { recordServiceCall } from './service-calls';

/** Stand-in: what the app shares with its home-screen widget, which isn't part of the builds yet. */
export const setSharedPreference = async (group: string, key: string, value: string) =>
  recordServiceCall('shared-preferences', 'set', group, key, value);
