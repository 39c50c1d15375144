import { PAGES_STRINGS } from '@/texts/pages-strings';

import type { OnboardingStepList } from './onboarding-step';
import { useFinishOnboarding } from './use-finish-onboarding';
import { useSharedSteps } from './use-shared-steps';

const { row5: subtitle } = PAGES_STRINGS['bv.SetupWithLikesPage'].SearchingForContentScene;

/** For somebody who signed up from within a story, and wants to go on reading. */
export function useOnboardingStepsStoryBranch(): OnboardingStepList {
  const { createSearching } = useSharedSteps();
  const finish = useFinishOnboarding({ opensStory: true });
  return { onboardingType: 'story-flow', steps: [createSearching(subtitle, finish)] };
}
