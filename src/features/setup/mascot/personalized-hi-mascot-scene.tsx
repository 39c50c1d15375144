import { PAGES_STRINGS } from '@/texts/pages-strings';
import { OnboardingRiveAnimation } from '@/ui/onboarding/onboarding-rive-animation';
import { OnboardingTitleWithContentStep } from '@/ui/onboarding/onboarding-title-with-content-step';

import { SETUP_FOOTER_HEIGHT } from '../setup-footer-handle';

const { title, description } = PAGES_STRINGS['bv.SetupWithLikesPage'].personalizedHi;

export const PersonalizedHiMascotScene = () => (
  <OnboardingTitleWithContentStep
    title={title}
    titleTextType="heading-24-extra-bold"
    subtitle={description}
    content={<OnboardingRiveAnimation resourceName="onboarding_04_loopy" animationName="State Machine 1" />}
    contentAlign="flex-start"
    footerHeight={SETUP_FOOTER_HEIGHT + 60}
  />
);
