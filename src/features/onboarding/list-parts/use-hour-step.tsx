import { useRef } from 'react';

import { NotificationService } from '@/api/notification-service';
import { isOverAndroid13 } from '@/foundation/device/device';

import type { OnboardingStep } from '../lists/onboarding-step';
import { useOnboardingStepHelpers } from '../state/onboarding-context';
import { OnboardingNotificationsHourPickerStep } from '../steps/onboarding-notifications-hour-picker-step';

type HourStepOptions = { isHeaderVisible: boolean; moveOn: () => void };

/** The hour of the daily reminder. Where a phone must be asked whether it may remind, that comes with it. */
export function useHourStep({ isHeaderVisible, moveOn }: HourStepOptions): OnboardingStep {
  const { onboardingSelectedValues, setSelectedValue, updateBackgroundAnimation } = useOnboardingStepHelpers();
  const isAsking = useRef(false);

  async function requestNotificationsPermission({ onFinally }: { onFinally: () => void }) {
    await NotificationService.requestPermissions({ location: 'notification-time-question-step' });
    setSelectedValue('hasAcceptedNotificationsPermission', true); // the question counts, whatever the answer
    onFinally();
  }
  function leave() {
    if (!isAsking.current) return;
    isAsking.current = false;
    moveOn();
  }
  return {
    stepKey: 'notifications-hour-picker-step',
    isHeaderVisible,
    isTopPaddingEnabled: true,
    amplitudePropEvent: ['notificationHour'],
    continueButton: {
      onContinuePress() {
        updateBackgroundAnimation({ reset: true });
        if (!isOverAndroid13()) return moveOn();
        // While the system asks, nobody reaches the button: a press means that its answer may never come.
        if (isAsking.current) return leave();
        isAsking.current = true;
        void requestNotificationsPermission({ onFinally: leave });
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
