import { formatBuildNumberWithOta } from '@corvane/core-components/ota-updates/format-build-number-with-ota';
import { getInstalledBuildNumber, getInstalledVersion } from '@corvane/platform/device-info';
import { Platform } from 'react-native';

import { APP_KEYS } from './app-keys';

export const getCurrentVersion = getInstalledVersion;
export const getCurrentBuildNumber = getInstalledBuildNumber;

/** Marked when an over-the-air update runs. */
export const getDisplayBuildNumber = () => formatBuildNumberWithOta(getCurrentBuildNumber());

export const getStoreUrl = async () =>
  Platform.OS === 'ios'
    ? `https://apps.apple.com/app/id${APP_KEYS.APPLE_APP_ID}`
    : `https://play.google.com/store/apps/details?id=${APP_KEYS.GOOGLE_PACKAGE_NAME}`;

/** The newest version in the store isn't looked up, so nobody offers an update from it. */
export const needUpdate = async (): Promise<{ isNeeded: boolean } | undefined> => undefined;
