import { createAction, createReducer } from '@reduxjs/toolkit';

import * as profile from '../profile/profile-actions';
import { rehydrateAction } from '../persistence/rehydrate-action';
import type { User } from './user-normalisers';
import { initialUsersState, type StoredUser, type UsersState } from './users-state';

type ById = { userId: number; username?: undefined };
type ByUsername = { userId?: undefined; username: string };
type Follow = { currentUserId: number; userId: number };
type FollowMany = { currentUserId: number; usersIds: number[] };

export const fetchUserPending = createAction<ById | ByUsername>('users/fetchUser/pending');
/** `username` only after a fetch by username. */
export const fetchUserFulfilled = createAction<{ userId: number; user: User; username?: string }>(
  'users/fetchUser/fulfilled',
);
export const fetchUserRejected = createAction<ById | ByUsername>('users/fetchUser/rejected');
export const blockUserAction = createAction<{ userId: number; shouldUnfollowUser: boolean }>('users/blockUserAction');
export const unblockUserAction = createAction<{ userId: number }>('users/unblockUserAction');
export const followUserAction = createAction<Follow>('users/followUserAction');
export const unfollowUserAction = createAction<Follow>('users/unfollowUserAction');
export const followUsersAction = createAction<FollowMany>('users/followUsersAction');
export const unfollowUsersAction = createAction<FollowMany>('users/unfollowUsersAction');

export const usersReducer = createReducer(initialUsersState, (builder) => {
  builder
    .addCase(fetchUserPending, ({ local, localByUsername }, { payload: { userId, username } }) => {
      if (username !== undefined) lay(localByUsername, username, { requestStatus: 'loading' });
      else if (local[userId]) local[userId].requestStatus = 'loading';
    })
    .addCase(fetchUserFulfilled, ({ local, localByUsername }, { payload: { userId, user, username } }) => {
      lay(local, user.id, user);
      lay(local, userId, { requestStatus: 'success' });
      if (username === undefined) return;
      lay(localByUsername, user.username, user);
      lay(localByUsername, username, { requestStatus: 'success' });
    })
    .addCase(fetchUserRejected, ({ local, localByUsername }, { payload: { userId, username } }) => {
      if (username !== undefined) lay(localByUsername, username, { requestStatus: 'failure' });
      else lay(local, userId, { requestStatus: 'failure' });
    })
    .addCase(blockUserAction, ({ local }, { payload }) => {
      if (local[payload.userId]) lay(local, payload.userId, { blocked: true });
    })
    .addCase(unblockUserAction, ({ local }, { payload }) => {
      if (local[payload.userId]) lay(local, payload.userId, { blocked: false });
    })
    .addCase(profile.fetchCurrentProfileInfoFulfilled, (state, { payload: { user } }) => {
      state.currentUserId = user.id;
      lay(state.local, user.id, { ...user, requestStatus: 'success' });
    })
    .addCase(profile.fetchCurrentProfileNotificationsAction, ({ local, currentUserId }, { payload }) => {
      if (currentUserId) lay(local, currentUserId, payload.profileNotifications);
    })
    .addCase(profile.updateProfileFulfilled, ({ local }, { payload: { userProfile } }) => {
      lay(local, userProfile.id, userProfile);
    })
    .addCase(profile.updateProfilePictureAction, ({ local }, { payload }) => {
      if (local[payload.userId]) lay(local, payload.userId, { photo: payload.url });
    })
    .addCase(profile.postLogoutAction, () => initialUsersState)
    .addCase(rehydrateAction, rehydrateUsers);
});

function lay<Key extends string | number>(users: Record<Key, StoredUser>, key: Key, fields: object) {
  users[key] = { ...users[key], ...fields };
}

/** No request outlives a restart, and one that seems to be running would keep a user from being fetched again. */
function rehydrateUsers(state: UsersState, { payload }: ReturnType<typeof rehydrateAction>): UsersState {
  const stored = payload?.users ?? initialUsersState;
  return {
    ...state,
    ...stored,
    local: withoutRequests(stored.local ?? state.local),
    localByUsername: withoutRequests(stored.localByUsername ?? state.localByUsername),
  };
}

const withoutRequests = (users: Record<string, StoredUser>) =>
  Object.fromEntries(Object.entries(users).map(([key, user]) => [key, { ...user, requestStatus: undefined }]));
