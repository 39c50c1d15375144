import { useShowDemoStoryExperiment } from '@/store/onboarding/switches';

import { BENEFIT_CORVANE } from '../list-parts/benefit-corvane';
import { useDemoSteps } from '../list-parts/use-demo-steps';
import { useGuideSteps } from '../list-parts/use-guide-steps';
import { useHourStep } from '../list-parts/use-hour-step';
import { useStoryQuestions } from '../list-parts/use-story-questions';
import { useOnboardingStepHelpers } from '../state/onboarding-context';
import type { OnboardingStepList } from './onboarding-step';
import { useFinishOnboarding } from './use-finish-onboarding';

/** For somebody who has looked around before signing up: straight to the guide. */
export function useOnboardingStepsAlternativeBranch(): OnboardingStepList {
  const { isDemoStoryExperimentEnabled: hasDemo } = useShowDemoStoryExperiment();
  const { goToNextStep } = useOnboardingStepHelpers();
  const finish = useFinishOnboarding({ hasLateHour: hasDemo });
  const questions = useStoryQuestions();
  const guide = useGuideSteps({ leaveChoice: hasDemo ? goToNextStep : finish });
  const demo = useDemoSteps();
  const hour = useHourStep({ isHeaderVisible: false, moveOn: finish });
  return {
    onboardingType: 'non-story-flow',
    steps: [BENEFIT_CORVANE, ...questions, ...guide, ...(hasDemo ? [...demo, hour] : [])],
  };
}
