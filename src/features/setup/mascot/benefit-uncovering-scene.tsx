import { MascotBenefitUncoveringSvg } from '@/artwork/drawings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { OnboardingFullWidthImage } from '@/ui/onboarding/onboarding-full-width-image';
import { OnboardingTitleWithContentStep } from '@/ui/onboarding/onboarding-title-with-content-step';

import { SETUP_FOOTER_HEIGHT } from '../setup-footer-handle';

const TEXTS = PAGES_STRINGS['bv.SetupWithLikesPage'].benefitUncovering;
const SUBTITLE = [
  { text: TEXTS.subtitle1 },
  { text: TEXTS.subtitle2, isBold: true },
  { text: TEXTS.subtitle3 },
  { text: TEXTS.subtitle4, isBold: true },
  { text: TEXTS.subtitle5 },
];
const PICTURE = require('../../../../assets/assets/setup/welcome-benefit-uncovering.webp');

export const BenefitUncoveringScene = () => (
  <OnboardingTitleWithContentStep
    icon={<MascotBenefitUncoveringSvg />}
    title={TEXTS.title}
    subtitle={SUBTITLE}
    content={<OnboardingFullWidthImage source={PICTURE} />}
    contentAlign="flex-start"
    footerHeight={SETUP_FOOTER_HEIGHT}
  />
);
