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
/** `isRefused` when the server said no, and didn't just fail to answer. */
export const fetchUserRejected = createAction<(ById | ByUsername) & { isRefused: boolean }>('users/fetchUser/rejected');
export const blockUserAction = createAction<{ userId: number }>('users/blockUserAction');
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
      // The server finds a name in any capitals.
      lay(localByUsername, username, { ...user, requestStatus: 'success' });
    })
    .addCase(fetchUserRejected, ({ local, localByUsername }, { payload: { userId, username, isRefused } }) => {
      if (username !== undefined) fail(localByUsername, username, isRefused);
      else fail(local, userId, isRefused);
    })
    .addCase(blockUserAction, (state, { payload }) => setBlocked(state, payload.userId, true))
    .addCase(unblockUserAction, (state, { payload }) => setBlocked(state, payload.userId, false))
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

function setBlocked({ local, localByUsername }: UsersState, userId: number, blocked: boolean) {
  for (const user of [local[userId], ...Object.values(localByUsername)]) {
    if (user?.id === userId) user.blocked = blocked;
  }
}

/** Whoever is known stays so when the server can't be reached. */
function fail<Key extends string | number>(users: Record<Key, StoredUser>, key: Key, isRefused: boolean) {
  lay(users, key, { requestStatus: !isRefused && users[key]?.username ? 'success' : 'failure' });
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
  Object.fromEntries(
    Object.entries(users).map(([key, user]) => {
      const requestStatus = user.requestStatus === 'success' ? user.requestStatus : undefined;
      return [key, { ...user, requestStatus }];
    }),
  );
