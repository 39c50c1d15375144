import { useShowDemoStoryExperiment } from '@/store/onboarding/switches';
import { PAGES_STRINGS } from '@/texts/pages-strings';

import type { OnboardingStep } from '../lists/onboarding-step';
import { useOnboardingStepHelpers } from '../state/onboarding-context';
import { OnboardingChooseCorvaneStep, chooseCorvaneContinueHandlerRef } from '../steps/onboarding-choose-corvane-step';
import { useSearchingStep } from './use-searching-step';

const { demoStorySubtitle, row4 } = PAGES_STRINGS['bv.SetupWithLikesPage'].SearchingForContentScene;

/** The search for a guide, and the choice among those found. */
export function useGuideSteps({ leaveChoice }: { leaveChoice: () => void }): OnboardingStep[] {
  const { onboardingSelectedValues, setSelectedValue, goToNextStep } = useOnboardingStepHelpers();
  const { isDemoStoryExperimentEnabled } = useShowDemoStoryExperiment();
  const subtitle = isDemoStoryExperimentEnabled ? demoStorySubtitle : row4;
  const search = useSearchingStep({ subtitle, moveOn: goToNextStep });

  const choice: OnboardingStep = {
    stepKey: 'choose-corvane-step',
    isHeaderVisible: true,
    hasOwnBackground: true,
    continueButton: { onContinuePress: () => chooseCorvaneContinueHandlerRef.current?.() },
    amplitudePropEvent: ['corvaneCharacter'],
    step: (
      <OnboardingChooseCorvaneStep
        firstQuestionAnswer={onboardingSelectedValues.storyQuestion1}
        secondQuestionAnswer={onboardingSelectedValues.storyQuestion2}
        thirdQuestionAnswer={onboardingSelectedValues.storyQuestion3}
        onMoveToNextStep={leaveChoice}
        onChooseCharacterCallback={({ character: { id, name } }) => setSelectedValue('corvaneCharacter', { id, name })}
      />
    ),
  };
  return [search, choice];
}
