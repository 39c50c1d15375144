import { BenefitCorvaneSvg } from '@/artwork/drawings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { OnboardingFullWidthImage } from '@/ui/onboarding/onboarding-full-width-image';
import { OnboardingTitleWithContentStep } from '@/ui/onboarding/onboarding-title-with-content-step';

import type { OnboardingStep } from '../lists/onboarding-step';

const PICTURE = require('../../../../assets/assets/setup/welcome-benefit-corvane.webp');
const { title, subtitle, footerMascotText } = PAGES_STRINGS['bv.SetupWithLikesPage'].benefitCorvane;

/** Leads over to the questions that find a guide. */
export const BENEFIT_CORVANE: OnboardingStep = {
  stepKey: 'benefit-corvane-step',
  step: (
    <OnboardingTitleWithContentStep
      title={title}
      subtitle={subtitle}
      icon={<BenefitCorvaneSvg />}
      contentAlign="flex-start"
      content={<OnboardingFullWidthImage source={PICTURE} subtitle={footerMascotText} />}
    />
  ),
};
