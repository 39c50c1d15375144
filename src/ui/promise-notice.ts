import { overlayController } from '@/foundation/controller-slots';
import { AppVibrations } from '@/foundation/device/app-vibrations';
import { COMMON_STRINGS } from '@/texts/common-strings';

/** The answer to "Notify me" where a vote has chosen the next story. */
export function promiseNotice() {
  AppVibrations.triggerNotificationSuccessVibration();
  overlayController?.showToast({
    type: 'success-toast',
    successText: COMMON_STRINGS.homeScene.upcomingStories.notifyMeSuccess,
  });
}
