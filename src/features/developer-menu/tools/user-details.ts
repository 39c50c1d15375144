import { writeClipboard } from '@corvane/platform/clipboard';
import { getTimeZone } from '@corvane/platform/locale';
import { showSystemAlert } from '@corvane/platform/system-alert';
import { PixelRatio, Platform } from 'react-native';

import { NotificationService } from '@/api/notification-service';
import { getCarrierNameAsync, getDeviceModelIdentifier, getDeviceUniqueIdAsync } from '@/foundation/device/device';
import { getLocalizeLocale } from '@/foundation/device/device-locale';
import { SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/device/screen-sizes';
import { withTimeLimit } from '@/foundation/with-time-limit';
import { AppsFlyer } from '@/store/session/attribution';
import { store } from '@/store/store';

type Details = Record<string, string | number>;

/** A push token may never come. */
const STEP_LIMIT_MS = 3000;

const STEPS: [field: string, read: () => Promise<string>][] = [
  ['notification_token', NotificationService.getFirebaseToken],
  ['device_id', getDeviceUniqueIdAsync],
  ['device_carrier', getCarrierNameAsync],
  ['apps_flyer_uid', readAttributionId],
];

/** Collects what support asks for. A step that fails or takes too long leaves its field out. */
export async function getCurrentUserDetails(callback?: (details: Details) => void) {
  const { currentLanguageCode, currentLanguageTag } = getLocalizeLocale();
  const details: Details = {
    current_language_code: currentLanguageCode,
    currentLanguageTag: currentLanguageCode,
    device_os_version: Platform.Version,
    device_model_name: getDeviceModelIdentifier(),
    device_locale: currentLanguageTag,
    device_timezone_offset: String(new Date().getTimezoneOffset()),
    device_screen_width: SCREEN_DIMENSIONS_CONTROLLER.width,
    device_screen_height: SCREEN_DIMENSIONS_CONTROLLER.height,
    device_screen_density: PixelRatio.get(),
    device_timezone_region: getTimeZone() ?? Intl.DateTimeFormat().resolvedOptions().timeZone,
  };
  for (const [field, read] of STEPS) {
    try {
      details[field] = await withTimeLimit(read(), STEP_LIMIT_MS, `No ${field}`);
    } catch {
      continue;
    }
  }
  callback?.(details);
}

function readAttributionId() {
  return new Promise<string>((resolve, reject) => {
    AppsFlyer.getAppsFlyerUID((error, id) => (error ? reject(error) : resolve(id)));
  });
}

export const showUserDetails = () =>
  void getCurrentUserDetails((details) => {
    const { notificationsToken, currentUser, timezone } = store.getState().profile;
    const lines = [
      `Notification token (profile): ${notificationsToken}`,
      `User ID: ${currentUser?.id}`,
      `User timezone: ${timezone}`,
      JSON.stringify(details),
    ];
    showSystemAlert({ title: 'User info', message: lines.join('\n\n    ') });
    if (details.device_id) void writeClipboard(String(details.device_id)).catch(() => undefined);
  });
