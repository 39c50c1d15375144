import { dismissKeyboard } from '@corvane/platform/keyboard';

import { navigationFinishOnboarding } from '@/navigation/navigation';
import { useAppDispatch } from '@/store/hooks';
import { markAsOnboarded } from '@/store/onboarding/mark-as-onboarded';
import { clearOnboardingMMKV } from '@/store/onboarding/stored-funnel';
import { openChosenStory } from '@/ui/onboarding/open-chosen-story';

import { sendReminder } from '../list-parts/send-answers';
import { useOnboardingContext } from '../state/onboarding-context';

type FinishOptions = {
  /** The hour was asked for after the searching step. */
  hasLateHour?: boolean;
  /** Opens the story of the chosen guide at once; else the main screen does. */
  opensStory?: boolean;
};

/** The end of every list: the account counts as onboarded, and the main screen takes over. It happens once. */
export function useFinishOnboarding({ hasLateHour = false, opensStory = false }: FinishOptions = {}) {
  const { endOnce, getLatestAnswers } = useOnboardingContext();
  const dispatch = useAppDispatch();

  return () =>
    endOnce(() => {
      dismissKeyboard();
      clearOnboardingMMKV();
      if (hasLateHour) dispatch(sendReminder(getLatestAnswers()));
      dispatch(markAsOnboarded());
      navigationFinishOnboarding();
      if (opensStory) openChosenStory();
    });
}
