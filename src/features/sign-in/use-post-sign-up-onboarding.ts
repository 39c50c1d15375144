import { useState } from 'react';

import { NSI_OBJECT_CONTROLLER } from '@/foundation/storage/nsi-object';
import { navigateToOnboardingPage, navigateToSetupMascotNSIPage } from '@/navigation/navigation';
import type { OnboardingType } from '@/store/onboarding/stored-funnel';

/** Where the sign-in page was opened from. It decides which onboarding a new account gets. */
export type OnboardingTriggerLocation =
  | 'welcome-page'
  | 'story-info-scene'
  | 'user-follow-button'
  | 'paths-carousel'
  | 'nsi-alert-page'
  | 'notification'
  | 'library';

type PostSignUpOptions = { signUpTriggerLocation?: OnboardingTriggerLocation; onSetRootCallback?: () => void };

export function usePostSignUpOnboarding({ signUpTriggerLocation, onSetRootCallback }: PostSignUpOptions) {
  // As it was before the sign-in, which clears it.
  const [{ hasSkippedWelcome, hasCompletedNSIOnboarding }] = useState(NSI_OBJECT_CONTROLLER.getObject);

  const openOnboarding = (onboardingType: OnboardingType) =>
    void navigateToOnboardingPage({ props: { onboardingType, onSetRootCallback } });

  return {
    navigateToPostSignUpOnboarding() {
      if (!hasSkippedWelcome) openOnboarding('baseline');
      else if (!hasCompletedNSIOnboarding) void navigateToSetupMascotNSIPage({ props: { onSetRootCallback } });
      else openOnboarding(signUpTriggerLocation === 'story-info-scene' ? 'story-flow' : 'non-story-flow');
    },
  };
}
