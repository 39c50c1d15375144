import { changeHasCompletedNSIOnboarding } from '@/foundation/storage/nsi-object';
import { navigationFinishOnboarding } from '@/navigation/navigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { updateUserProfile } from '@/store/profile/account-thunks';
import { selectCurrentUserId, selectLoggedState } from '@/store/profile/profile-selectors';

import { PlaceholderButton } from './placeholder-button';

/** Stand-in: ends the onboarding at once, until its steps are built. */
export function OnboardingEnd() {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(selectLoggedState);
  const id = useAppSelector(selectCurrentUserId);

  function goOn() {
    if (!isLoggedIn) changeHasCompletedNSIOnboarding(true);
    else if (id) void dispatch(updateUserProfile({ userProfile: { id }, didOnboarding: true }));
    navigationFinishOnboarding();
  }
  return <PlaceholderButton title="Continue" onPress={goOn} isPrimary />;
}
