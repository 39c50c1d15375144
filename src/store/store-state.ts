import { combineReducers } from '@reduxjs/toolkit';

import { type BattleState, battleReducer, initialBattleState } from './battle-slice';
import { EMPTY_PATH } from './paths/empty-path';
import { type PathsState, pathsReducer } from './paths/paths-slice';
import { profileReducer } from './profile/profile-slice';
import { initialProfileState, type ProfileState } from './profile/profile-state';
import { initialStoriesState, storiesReducer, type StoriesState } from './stories/stories-slice';
import { usersReducer } from './users/users-slice';
import { initialUsersState, type UsersState } from './users/users-state';

export type StoreState = {
  profile: ProfileState;
  users: UsersState;
  stories: StoriesState;
  battle: BattleState;
  paths: PathsState;
};

/** What a migration starts from. */
export const ROOT_INITIAL_STATE: StoreState = {
  profile: initialProfileState,
  users: initialUsersState,
  stories: initialStoriesState,
  battle: initialBattleState,
  paths: { paths: { 0: EMPTY_PATH } },
};

export const rootReducer = combineReducers({
  profile: profileReducer,
  users: usersReducer,
  stories: storiesReducer,
  battle: battleReducer,
  paths: pathsReducer,
});
