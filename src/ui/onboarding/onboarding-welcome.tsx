import { PAGES_STRINGS } from '@/texts/pages-strings';

import { OnboardingRiveAnimation } from './onboarding-rive-animation';
import { OnboardingTitleWithContentStep } from './onboarding-title-with-content-step';

const { title, description } = PAGES_STRINGS['bv.SetupWithLikesPage'].personalizedHi;

export const OnboardingWelcome = ({ footerHeight }: { footerHeight?: number }) => (
  <OnboardingTitleWithContentStep
    title={title}
    titleTextType="heading-24-extra-bold"
    subtitle={description}
    contentAlign="flex-start"
    content={<OnboardingRiveAnimation resourceName="onboarding_04_loopy" animationName="State Machine 1" />}
    footerHeight={footerHeight}
  />
);
