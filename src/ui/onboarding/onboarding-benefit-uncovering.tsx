import { BenefitUncoveringSvg } from '@/artwork/drawings';
import { PAGES_STRINGS } from '@/texts/pages-strings';

import { OnboardingFullWidthImage } from './onboarding-full-width-image';
import { OnboardingTitleWithContentStep } from './onboarding-title-with-content-step';

const TEXTS = PAGES_STRINGS['bv.SetupWithLikesPage'].benefitUncovering;
const SUBTITLE = [
  { text: TEXTS.subtitle1 },
  { text: TEXTS.subtitle2, isBold: true },
  { text: TEXTS.subtitle3 },
  { text: TEXTS.subtitle4, isBold: true },
  { text: TEXTS.subtitle5 },
];
const PICTURE = require('../../../assets/assets/setup/welcome-benefit-uncovering.webp');

export const OnboardingBenefitUncovering = ({ footerHeight }: { footerHeight?: number }) => (
  <OnboardingTitleWithContentStep
    icon={<BenefitUncoveringSvg />}
    title={TEXTS.title}
    subtitle={SUBTITLE}
    contentAlign="flex-start"
    content={<OnboardingFullWidthImage source={PICTURE} />}
    footerHeight={footerHeight}
  />
);
