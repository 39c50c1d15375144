import { createPicker } from '../create-picker';
import type { StoreState } from '../store-state';
import type { User } from './user-normalisers';
import type { StoredUser } from './users-state';

/** Stands for everybody who was never asked for. */
export const emptyUser: StoredUser = Object.freeze({
  id: -1,
  username: '',
  firstName: '',
  lastName: '',
  url: '',
  photo: '',
  location: '',
  dateJoined: '',
  hasBlockedYou: false,
  blocked: false,
  startAppVersion: 0,
  chaptersCompleted: 0,
  storiesCompleted: 0,
  earnedCharacters: 0,
});

type SelectUser = (state: StoreState) => StoredUser;

export const selectUserById =
  (userId: number): SelectUser =>
  ({ users }) =>
    users.local[userId] ?? emptyUser;

/** The name comes from a link: "constructor" is nobody, though every object has one. */
export const selectUserByUsername =
  (username: string): SelectUser =>
  ({ users: { localByUsername } }) =>
    Object.hasOwn(localByUsername, username) ? localByUsername[username] : emptyUser;

const selectField =
  <Key extends keyof User>(selectUser: SelectUser, key: Key) =>
  (state: StoreState) =>
    selectUser(state)[key];

export const selectUserProperty = <Key extends keyof User>(userId: number, key: Key) =>
  selectField(selectUserById(userId), key);

export const selectUserPropertyByUsername = <Key extends keyof User>(username: string, key: Key) =>
  selectField(selectUserByUsername(username), key);

/** Keep the selector: each call makes a new one, with a memory of its own. */
export const selectUserProperties = <Key extends keyof User>(userId: number, keys: readonly Key[]) =>
  createPicker(keys, selectUserById(userId));

/** Keep the selector: each call makes a new one, with a memory of its own. */
export const selectUserPropertiesByUsername = <Key extends keyof User>(username: string, keys: readonly Key[]) =>
  createPicker(keys, selectUserByUsername(username));
