import { NotificationService } from '@/api/notification-service';
import { isOverAndroid13 } from '@/foundation/device/device';
import { useSystemQuestion } from '@/ui/use-system-question';

import type { OnboardingStep } from '../lists/onboarding-step';
import { useOnboardingStepHelpers } from '../state/onboarding-context';
import { OnboardingNotificationsHourPickerStep } from '../steps/onboarding-notifications-hour-picker-step';

type HourStepOptions = { isHeaderVisible: boolean; moveOn: () => void };

/** The hour of the daily reminder. Where a phone must be asked whether it may remind, that comes with it. */
export function useHourStep({ isHeaderVisible, moveOn }: HourStepOptions): OnboardingStep {
  const { onboardingSelectedValues, setSelectedValue, updateBackgroundAnimation } = useOnboardingStepHelpers();
  const askSystem = useSystemQuestion();

  async function askForPermission() {
    await NotificationService.requestPermissions({ location: 'notification-time-question-step' });
    setSelectedValue('hasAcceptedNotificationsPermission', true); // the question counts, whatever the answer
  }
  return {
    stepKey: 'notifications-hour-picker-step',
    isHeaderVisible,
    isTopPaddingEnabled: true,
    hasOwnBackground: true,
    amplitudePropEvent: ['notificationHour'],
    continueButton: {
      onContinuePress() {
        updateBackgroundAnimation({ reset: true });
        if (isOverAndroid13()) askSystem(askForPermission, moveOn);
        else moveOn();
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
