import { createContext, use } from 'react';

import { getExperimentVariant } from '@/foundation/experiments/experiments';

const isOn = (experiment: string) => getExperimentVariant(experiment, true) === 2;

export const readOnboardingSwitches = () => ({
  isDemoStoryExperimentEnabled: isOn('ab_demo_story'),
  isAllStoriesSetupPicksExperimentEnabled: isOn('ab_all_stories_setup_picks'),
});

/**
 * What a page has read as it opened. Without it the switches are read at each render, and remote configuration that
 * comes late would exchange the steps under the reader's hands.
 */
export const OnboardingSwitchesContext = createContext<ReturnType<typeof readOnboardingSwitches> | undefined>(
  undefined,
);

const useSwitches = () => use(OnboardingSwitchesContext) ?? readOnboardingSwitches();

/** Whether the onboarding plays a short story of the chosen guide. */
export function useShowDemoStoryExperiment() {
  const { isDemoStoryExperimentEnabled } = useSwitches();
  return { isDemoStoryExperimentEnabled };
}

/** Whether the server recommends the guides to choose from. */
export function useShowAllStoriesSetupPicksExperiment() {
  const { isAllStoriesSetupPicksExperimentEnabled } = useSwitches();
  return { isAllStoriesSetupPicksExperimentEnabled };
}
