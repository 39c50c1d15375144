import { dismissKeyboard } from '@corvane/platform/keyboard';

import { navigateToStoryPage, navigationFinishOnboarding } from '@/navigation/navigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { SETUP_STORY_PICK_CONTROLLER } from '@/store/onboarding/setup-story-pick-controller';
import { clearOnboardingMMKV } from '@/store/onboarding/stored-funnel';
import { updateUserProfile } from '@/store/profile/account-thunks';
import { updateProfileFulfilled } from '@/store/profile/profile-actions';
import { selectCurrentUserId } from '@/store/profile/profile-selectors';

import { useOnboardingContext } from '../state/onboarding-context';
import { sendReminder } from './send-answers';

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
  const id = useAppSelector(selectCurrentUserId);

  return () =>
    endOnce(() => {
      dismissKeyboard();
      clearOnboardingMMKV();
      if (hasLateHour) dispatch(sendReminder(getLatestAnswers()));
      if (id) {
        const change = { userProfile: { id }, didOnboarding: true };
        dispatch(updateProfileFulfilled(change)); // the new main screen asks before the server has answered
        void dispatch(updateUserProfile(change));
      }
      navigationFinishOnboarding();
      if (opensStory) openChosenStory();
    });
}

/** Leads to the guide whom the reader has chosen, if there is one. */
export function openChosenStory() {
  const figure = SETUP_STORY_PICK_CONTROLLER.getSetupChosenCharacter();
  if (!figure) return;
  SETUP_STORY_PICK_CONTROLLER.resetSetupStoryPick();
  void navigateToStoryPage({ props: { storyId: figure.story_id, isFromOnboarding: true } });
}
