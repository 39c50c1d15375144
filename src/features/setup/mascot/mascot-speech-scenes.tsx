import type { ReactElement } from 'react';

import { MascotBenefitFunSvg, MascotBenefitInteractiveSvg, MascotTopicsSelectedSvg } from '@/artwork/drawings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { OnboardingTitleWithContentStep } from '@/ui/onboarding/onboarding-title-with-content-step';

import { SETUP_FOOTER_HEIGHT } from '../setup-footer-handle';

const TEXTS = PAGES_STRINGS['bv.SetupWithLikesPage'];

export const TopicsSelectedMascotScene = () => (
  <MascotScene {...TEXTS.topicsSelected} mascot={<MascotTopicsSelectedSvg />} />
);

export const BenefitInteractiveMascotScene = () => (
  <MascotScene {...TEXTS.benefitInteractive} mascot={<MascotBenefitInteractiveSvg />} />
);

export const BenefitFunMascotScene = () => <MascotScene {...TEXTS.benefitFun} mascot={<MascotBenefitFunSvg />} />;

/** The mascot has something to say, and asks nothing. */
const MascotScene = ({ mascot, ...texts }: { title: string; subtitle: string; mascot: ReactElement }) => (
  <OnboardingTitleWithContentStep
    {...texts}
    titleTextType="heading-24-extra-bold"
    content={mascot}
    contentAlign="flex-start"
    footerHeight={SETUP_FOOTER_HEIGHT}
  />
);
