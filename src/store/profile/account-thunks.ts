import * as calls from '@/api/user-calls';
import { type Hashtag, updateUserHashtags as putUserHashtags } from '@/api/notification-calls';
import { toRequestError } from '@/api/request-types';
import { watchSession } from '@/api/session-number';

import type { AppThunk } from '../app-thunk';
import { createQueue } from './create-queue';
import * as actions from './profile-actions';
import { transformToUserApi, type UserProfile } from './profile-normalisers';
import { selectCurrentUser } from './profile-selectors';

type ProfileEdit = {
  userProfile: Partial<UserProfile> & { id: number };
  didOnboarding?: boolean;
  onSuccess?: () => void;
  onFailure?: (error: string) => void;
};

export const updateUserProfile =
  ({ userProfile, didOnboarding, onSuccess, onFailure }: ProfileEdit): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(actions.updateProfilePending());
    const isSameSession = watchSession();
    try {
      await calls.updateProfileInfo(userProfile.id, {
        ...transformToUserApi(userProfile),
        did_onboarding: didOnboarding,
      });
      dispatch(actions.updateProfileFulfilled({ userProfile, didOnboarding }));
      onSuccess?.();
    } catch (failure) {
      const error = getErrorText(failure, 'error') ?? 'Unexpected error occurred, try again!';
      onFailure?.(error);
      if (isSameSession()) dispatch(actions.updateProfileRejected({ error }));
    }
  };

/** A text field in the body of a refused request. */
export function getErrorText(failure: unknown, field: 'error' | 'error_message'): string | undefined {
  const text: unknown = Object(toRequestError(failure).data)[field];
  return typeof text === 'string' && text ? text : undefined;
}

export const updateProfilePicture =
  (picture: FormData, onSuccess?: () => void, onFailure?: (status: number | null) => void): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      const { photo } = await calls.putProfilePicture(picture);
      const userId = getState().profile.currentUser?.id;
      if (userId === undefined) return;
      dispatch(actions.updateProfilePictureAction({ url: photo, userId }));
      onSuccess?.();
    } catch (failure) {
      onFailure?.(toRequestError(failure).status);
    }
  };

const inMailQueue = createQueue();

/** Changes the given flags. They are sent together with the others, as these are when the save has its turn. */
export const updateUserPreferences =
  (
    { id, emailSubscribed: change }: Pick<UserProfile, 'id' | 'emailSubscribed'>,
    onFailure?: () => void,
  ): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    inMailQueue(async () => {
      dispatch(actions.updateUserPreferencesPending());
      const isSameSession = watchSession();
      const known = selectCurrentUser(getState()).emailSubscribed;
      const { daily = false, weekly = false, product = false } = { ...known, ...change };
      const emailSubscribed = { daily, weekly, product };
      try {
        await calls.updateUserPreferences({ id, emailSubscribed });
        dispatch(actions.updateUserPreferencesFulfilled({ userProfile: { emailSubscribed } }));
      } catch (failure) {
        if (!isSameSession()) return;
        dispatch(actions.updateUserPreferencesRejected({ error: toRequestError(failure) }));
        onFailure?.();
      }
    });

export const updateUserSetupGoals =
  (setup: { goals: string[]; userId: number }): AppThunk<Promise<void>> =>
  async () => {
    await calls.patchUserSetupGoals(setup).catch(() => undefined);
  };

type HashtagsUpdate = {
  hashtags: Hashtag[];
  isNewUser?: boolean;
  exp?: string;
  onRequestSuccess?: () => void;
  onRequestFinish?: () => void;
};

export const updateUserHashtags =
  ({ hashtags, isNewUser, exp, onRequestSuccess, onRequestFinish }: HashtagsUpdate): AppThunk<Promise<void>> =>
  async () => {
    try {
      await putUserHashtags(hashtags, { isNewUser, exp });
      onRequestSuccess?.();
    } catch {
      // Topics only steer recommendations.
    }
    onRequestFinish?.();
  };
