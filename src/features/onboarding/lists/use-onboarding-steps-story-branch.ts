import { PAGES_STRINGS } from '@/texts/pages-strings';

import { useSearchingStep } from '../list-parts/use-searching-step';
import type { OnboardingStepList } from './onboarding-step';
import { useFinishOnboarding } from './use-finish-onboarding';

const { row5: subtitle } = PAGES_STRINGS['bv.SetupWithLikesPage'].SearchingForContentScene;

/** For somebody who signed up from within a story, and wants to go on reading. */
export function useOnboardingStepsStoryBranch(): OnboardingStepList {
  const moveOn = useFinishOnboarding({ opensStory: true });
  return { onboardingType: 'story-flow', steps: [useSearchingStep({ subtitle, moveOn })] };
}
