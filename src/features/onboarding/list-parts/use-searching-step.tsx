import { Analytics, Events } from '@/foundation/reports/analytics';
import { RateApp } from '@/ui/rate-app';

import type { OnboardingStep } from '../lists/onboarding-step';
import { OnboardingSearchingStep } from '../steps/onboarding-searching-step';
import { useSendOnboardingData } from './send-answers';

/** Sends the answers while it searches, and asks for a review before it moves on. */
export function useSearchingStep({ subtitle, moveOn }: { subtitle: string; moveOn: () => void }): OnboardingStep {
  const sendOnboardingData = useSendOnboardingData();

  function askForReview() {
    const properties = { location: 'onboarding-searching-step' };
    Analytics.logEvent(Events.release1450.askForRateInApp, properties, ['amplitude']);
    void RateApp.showInAppReview({ callbackAfterRate: moveOn });
  }
  return {
    stepKey: 'searching-step',
    isHeaderVisible: false,
    continueButton: { visibility: 'invisible' },
    step: (
      <OnboardingSearchingStep subtitle={subtitle} onMountCallback={sendOnboardingData} onNextPress={askForReview} />
    ),
  };
}
