import { readList } from '@corvane/contract/read';
import { ShortUser } from '@corvane/contract/social';

import { getFacebookFriends, putFBToken } from '@/api/phone-and-facebook-calls';
import { reportBadReply } from '@/api/report-bad-reply';
import { toRequestError } from '@/api/request-types';

import { getErrorText } from '../profile/account-thunks';
import { normalizeUsersDataList, type UserSummary } from '../users/user-normalisers';

type FBErrorType = 'unauthorized_token' | 'unauthorized_friends_permission' | 'facebook_error';

type TokenUpdate = { token: string; onSuccess?: () => void; onFailure?: (failure: { errorMsg?: string }) => void };

export async function updateFBToken({ token, onSuccess, onFailure }: TokenUpdate) {
  try {
    await putFBToken(token);
    onSuccess?.();
  } catch (failure) {
    onFailure?.({ errorMsg: getErrorText(failure, 'error_message') });
  }
}

const ERROR_TYPES: Record<string, FBErrorType> = {
  400: 'unauthorized_token',
  403: 'unauthorized_friends_permission',
  500: 'facebook_error',
};

type FriendsRequest = {
  onSuccess?: (result: { users: UserSummary[] }) => void;
  onFailure?: (failure: { errorMsg?: string; errorType?: FBErrorType }) => void;
};

export async function getCurrentUserFacebookFriends({ onSuccess, onFailure }: FriendsRequest) {
  try {
    const { objects } = await getFacebookFriends();
    onSuccess?.({ users: normalizeUsersDataList(readList(ShortUser, objects, reportBadReply)) });
  } catch (failure) {
    // The body carries a status of its own: what the social network answered.
    const { status } = Object(toRequestError(failure).data);
    onFailure?.({ errorMsg: getErrorText(failure, 'error_message'), errorType: ERROR_TYPES[status] });
  }
}
