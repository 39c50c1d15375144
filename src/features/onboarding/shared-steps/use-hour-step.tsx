import { NotificationService } from '@/api/notification-service';
import { isOverAndroid13 } from '@/foundation/device/device';

import type { OnboardingStep } from '../lists/onboarding-step';
import { useOnboardingStepHelpers } from '../state/onboarding-context';
import { OnboardingNotificationsHourPickerStep } from '../steps/onboarding-notifications-hour-picker-step';

type HourStepOptions = { isHeaderVisible: boolean; moveOn: () => void };

/** The hour of the daily reminder. Where a phone must be asked whether it may remind, that comes with it. */
export function useHourStep({ isHeaderVisible, moveOn }: HourStepOptions): OnboardingStep {
  const { onboardingSelectedValues, setSelectedValue, updateBackgroundAnimation } = useOnboardingStepHelpers();

  async function requestNotificationsPermission({ onFinally }: { onFinally: () => void }) {
    await NotificationService.requestPermissions({ location: 'notification-time-question-step' });
    setSelectedValue('hasAcceptedNotificationsPermission', true); // the question counts, whatever the answer
    onFinally();
  }
  return {
    stepKey: 'notifications-hour-picker-step',
    isHeaderVisible,
    isTopPaddingEnabled: true,
    amplitudePropEvent: ['notificationHour'],
    continueButton: {
      onContinuePress() {
        if (isOverAndroid13()) void requestNotificationsPermission({ onFinally: moveOn });
        else moveOn();
        updateBackgroundAnimation({ reset: true });
      },
    },
    step: (
      <OnboardingNotificationsHourPickerStep
        initialSelectedIndex={onboardingSelectedValues.notificationHour ?? null}
        setSelectedIndex={(index) => setSelectedValue('notificationHour', index)}
      />
    ),
  };
}
