import { hasStoragePermission, requestStoragePermission } from '@corvane/platform/storage-permission';
import { showSystemAlert } from '@corvane/platform/system-alert';
import { useEffect, useEffectEvent } from 'react';

import { COMMON_STRINGS } from '@/texts/common-strings';

import { watchAppActivity } from './app-activity';

const { permissions, ok } = COMMON_STRINGS;

export async function getReadPermissionAndroid() {
  try {
    const explanation = { ...permissions.readPermissionAndroid, buttonPositive: ok };
    return (await requestStoragePermission('READ_EXTERNAL_STORAGE', explanation)) === 'granted';
  } catch {
    return false;
  }
}

export async function getWritePermissionAndroid() {
  try {
    const explanation = { ...permissions.imageDownloadPermissionAndroid, buttonPositive: ok };
    const answer = await requestStoragePermission('WRITE_EXTERNAL_STORAGE', explanation);
    if (answer === 'never_ask_again') showSystemAlert(permissions.imageDownloadPermissionAndroidNeverAskAgain);
    return answer === 'granted';
  } catch {
    return false;
  }
}

export const checkReadPermissionAndroid = () => hasStoragePermission('READ_EXTERNAL_STORAGE').catch(() => false);
export const checkWritePermissionAndroid = () => hasStoragePermission('WRITE_EXTERNAL_STORAGE').catch(() => false);

/** Tells a user's return from the settings with the permission granted; never that it is missing. */
export function useOnAppStateChangeWritePermissionAndroid(onGranted: (isGranted: true) => void) {
  const tell = useEffectEvent(() => onGranted(true));
  useEffect(() => {
    let isOpen = true;
    const stop = watchAppActivity({
      onReturn: async () => (await checkWritePermissionAndroid()) && isOpen && tell(),
    });
    return () => {
      isOpen = false;
      stop();
    };
  }, []);
}
