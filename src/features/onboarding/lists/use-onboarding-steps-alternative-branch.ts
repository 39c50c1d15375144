import { useShowDemoStoryExperiment } from '@/store/onboarding/switches';

import { useOnboardingStepHelpers } from '../state/onboarding-context';
import type { OnboardingStepList } from './onboarding-step';
import { useFinishOnboarding } from './use-finish-onboarding';
import { useSharedSteps } from './use-shared-steps';

/** For somebody who has looked around before signing up: straight to the guide. */
export function useOnboardingStepsAlternativeBranch(): OnboardingStepList {
  const { isDemoStoryExperimentEnabled: hasDemo } = useShowDemoStoryExperiment();
  const { goToNextStep } = useOnboardingStepHelpers();
  const shared = useSharedSteps();
  const finish = useFinishOnboarding({ hasLateHour: hasDemo });
  return {
    onboardingType: 'non-story-flow',
    steps: [
      shared.benefitCorvane,
      ...shared.storyQuestions,
      shared.createGuideSearch(),
      shared.createGuideChoice(hasDemo ? goToNextStep : finish),
      ...(hasDemo ? [...shared.demoStory, shared.createHour({ isHeaderVisible: false, moveOn: finish })] : []),
    ],
  };
}
