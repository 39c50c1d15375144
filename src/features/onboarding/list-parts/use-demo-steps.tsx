import { MainFocusSvg, TopicsSelectedSvg } from '@/artwork/drawings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { OnboardingCarouselRow } from '@/ui/onboarding/onboarding-carousel-row';
import { OnboardingTitleWithContentStep } from '@/ui/onboarding/onboarding-title-with-content-step';

import type { OnboardingStep } from '../lists/onboarding-step';
import { useOnboardingStepHelpers } from '../state/onboarding-context';
import { OnboardingDemoStoryStep } from '../steps/onboarding-demo-story-step';
import { BenefitStep } from './benefit-step';

const { benefitStories, storiesFromHistory } = PAGES_STRINGS['bv.SetupWithLikesPage'];

/** The chosen guide's short story, and a word on the others. */
export function useDemoSteps(): OnboardingStep[] {
  const { onboardingSelectedValues, goToNextStep } = useOnboardingStepHelpers();
  const { demoStorySkipped, corvaneCharacter } = onboardingSelectedValues;
  const closing = demoStorySkipped
    ? { stepKey: 'demo-story-skipped-step', step: <WaitingStories guide={corvaneCharacter?.name ?? ''} /> }
    : { stepKey: 'benefit-stories-step', step: <BenefitStep {...benefitStories} Drawing={TopicsSelectedSvg} /> };
  return [
    {
      stepKey: 'demo-story-step',
      isHeaderVisible: false,
      isTopPaddingEnabled: false,
      continueButton: { visibility: 'invisible' },
      step: <OnboardingDemoStoryStep onMoveToNextStep={goToNextStep} />,
    },
    { ...closing, isHeaderVisible: false, isTopPaddingEnabled: true },
  ];
}

const WaitingStories = ({ guide }: { guide: string }) => (
  <OnboardingTitleWithContentStep
    title={storiesFromHistory.title}
    subtitle={`${storiesFromHistory.subtitleStart}${guide}${storiesFromHistory.subtitleEnd}`}
    icon={<MainFocusSvg />}
    contentAlign="center"
    content={<OnboardingCarouselRow />}
  />
);
