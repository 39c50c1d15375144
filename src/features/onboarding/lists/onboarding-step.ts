import type { ReactNode } from 'react';

import type { OnboardingSelectedValues, OnboardingType } from '@/store/onboarding/stored-funnel';

import type { ContinueButtonVisibility, FooterSecondaryButton } from '../state/onboarding-reducer';

export type OnboardingStep = {
  stepKey: string;
  step: ReactNode;
  /** Without it the header stays as the step before has left it; so does the top padding. */
  isHeaderVisible?: boolean;
  isTopPaddingEnabled?: boolean;
  /** It shows through behind the footer. */
  hasOwnBackground?: boolean;
  continueButton?: {
    visibility?: ContinueButtonVisibility;
    disabled?: boolean;
    /** Leads to the next step unless said. */
    onContinuePress?: () => void;
  };
  footerSecondaryButton?: FooterSecondaryButton;
  /** The answers that the step's event carries. */
  amplitudePropEvent?: (keyof OnboardingSelectedValues)[];
};

export type OnboardingStepList = { onboardingType: OnboardingType; steps: OnboardingStep[] };
