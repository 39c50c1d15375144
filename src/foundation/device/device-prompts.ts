import { showSystemAlert } from '@corvane/platform/system-alert';

import { screenHeight } from './screen-sizes';
import { upward } from '../upward-calls';

/** The app is made for phones only. */
export const isIPad = () => false;

/** For views that make room for the keyboard. */
export function getKeyboardVerticalOffset() {
  if (screenHeight > 840) return 0;
  if (screenHeight > 810) return -75;
  if (screenHeight > 730) return -100;
  return screenHeight > 660 ? -150 : -160;
}

/** Asks for a rating inside the app, or opens the store's page. */
export function rateApp(isInApp: boolean) {
  void (isInApp ? upward('showInAppReview')({}) : upward('openStoreReview')());
}

export const showAppNotInstalledAlert = (appName: string) =>
  showSystemAlert({ title: `${appName} isn’t installed yet. Install it and try again.` });
