import { dismissKeyboard } from '@corvane/platform/keyboard';

import { updateUserProfile } from '@/store/profile/account-thunks';
import { store } from '@/store/store';

import { useAuth } from './use-auth';
import { type OnboardingTriggerLocation, usePostSignUpOnboarding } from './use-post-sign-up-onboarding';

export type SignUpSurfaceProps = {
  signUpTriggerLocation?: OnboardingTriggerLocation;
  onSetRootCallback?: () => void;
  /** Takes the place of the onboarding. */
  onSuccessChangePageOverride?: () => void;
};

/** For the buttons and the sheet that sign in whoever comes, and make an account where there was none. */
export function useSignUpSurface({
  signUpTriggerLocation,
  onSetRootCallback,
  onSuccessChangePageOverride,
}: SignUpSurfaceProps) {
  const { navigateToPostSignUpOnboarding } = usePostSignUpOnboarding({ signUpTriggerLocation, onSetRootCallback });
  return useAuth({
    authType: 'sign-up',
    pushConfig: newUserPushConfig,
    setLoading() {},
    onSetRootCallback,
    onSuccessChangePage: onSuccessChangePageOverride ?? navigateToPostSignUpOnboarding,
  });
}

function newUserPushConfig({ userId }: { userId: number }) {
  dismissKeyboard();
  void store.dispatch(updateUserProfile({ userProfile: { id: userId } }));
}
