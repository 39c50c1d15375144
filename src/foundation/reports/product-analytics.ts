import { createProductAnalytics } from '@corvane/platform/analytics-service';

import { APP_KEYS } from '../build/app-keys';

/** One key serves every environment. */
export const productAnalytics = createProductAnalytics(APP_KEYS.AMPLITUDE_KEY_PROD);

/** The root layout calls it once, when it first mounts. Nothing waits for it. */
export const initAmplitude = () => productAnalytics.start().catch(() => undefined);

export function setUserIdAmplitude(value: string | null) {
  if (value !== null) productAnalytics.setUserId(value.toLowerCase()).catch(() => undefined);
}

/** For events that must leave the device at once. */
export const uploadEventsAmplitude = () => productAnalytics.flush().catch(() => undefined);
