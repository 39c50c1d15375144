import type { User } from './user-normalisers';

/** A record may hold only what is known so far: the outcome of a request, or a few fields of an edit. */
export type StoredUser = Partial<User>;

export type UsersState = {
  local: Record<number, StoredUser>;
  localByUsername: Record<string, StoredUser>;
  currentUserId?: number;
};

export const initialUsersState: UsersState = { local: {}, localByUsername: {} };
