import type { AppThunk } from '../app-thunk';
import { updateUserProfile } from '../profile/account-thunks';
import { updateProfileFulfilled } from '../profile/profile-actions';
import { selectCurrentUserId } from '../profile/profile-selectors';

/** At once, so that the next main screen offers no onboarding, and then on the server. */
export const markAsOnboarded = (): AppThunk => (dispatch, getState) => {
  const id = selectCurrentUserId(getState());
  if (!id || id < 0) return;
  const edit = { userProfile: { id }, didOnboarding: true };
  dispatch(updateProfileFulfilled(edit));
  void dispatch(updateUserProfile(edit));
};
