import type { ComponentType } from 'react';

import { MascotBenefitFunSvg, MascotBenefitInteractiveSvg, MascotTopicsSelectedSvg } from '@/artwork/drawings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { OnboardingBenefitUncovering } from '@/ui/onboarding/onboarding-benefit-uncovering';
import { OnboardingTitleWithContentStep } from '@/ui/onboarding/onboarding-title-with-content-step';
import { OnboardingWelcome } from '@/ui/onboarding/onboarding-welcome';
import { PICTURE_SIZE } from '@/ui/onboarding/picture-size';

import { SETUP_FOOTER_HEIGHT } from '../setup-footer-handle';

const TEXTS = PAGES_STRINGS['bv.SetupWithLikesPage'];

export const PersonalizedHiMascotScene = () => <OnboardingWelcome footerHeight={SETUP_FOOTER_HEIGHT + 60} />;

export const TopicsSelectedMascotScene = () => (
  <MascotScene {...TEXTS.topicsSelected} Mascot={MascotTopicsSelectedSvg} />
);

export const BenefitInteractiveMascotScene = () => (
  <MascotScene {...TEXTS.benefitInteractive} Mascot={MascotBenefitInteractiveSvg} />
);

export const BenefitFunMascotScene = () => <MascotScene {...TEXTS.benefitFun} Mascot={MascotBenefitFunSvg} />;

const MASCOT_SIZE = Math.min(300, PICTURE_SIZE);

type MascotSceneProps = { title: string; subtitle: string; Mascot: ComponentType<{ width: number; height: number }> };

export const BenefitUncoveringScene = () => <OnboardingBenefitUncovering footerHeight={SETUP_FOOTER_HEIGHT} />;

/** The mascot has something to say, and asks nothing. */
const MascotScene = ({ Mascot, ...texts }: MascotSceneProps) => (
  <OnboardingTitleWithContentStep
    {...texts}
    titleTextType="heading-24-extra-bold"
    content={<Mascot width={MASCOT_SIZE} height={MASCOT_SIZE} />}
    contentAlign="flex-start"
    footerHeight={SETUP_FOOTER_HEIGHT}
  />
);
