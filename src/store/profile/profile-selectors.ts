import { createSelector } from '@reduxjs/toolkit';

import { createPicker } from '../create-picker';
import type { UserProfile } from './profile-normalisers';
import type { ProfileState } from './profile-state';
import type { StoreState } from '../store-state';

const selectProfile = ({ profile }: StoreState) => profile;

export const selectLoggedState = ({ profile }: StoreState) => profile.loggedIn;
export const selectCurrentUserId = ({ profile }: StoreState) => profile.currentUser?.id;

/** False for a user without an id, whoever is signed in. */
export const selectIsCurrentUserId = (userId: number | undefined) => (state: StoreState) =>
  Boolean(userId) && selectCurrentUserId(state) === userId;

const NO_USER: Partial<UserProfile> = Object.freeze({});

export const selectCurrentUser = ({ profile }: StoreState): Partial<UserProfile> => profile.currentUser ?? NO_USER;
export const selectCurrentUserType = ({ profile }: StoreState) => profile.userType;

export const selectCurrentUserProperty =
  <Key extends keyof UserProfile>(key: Key) =>
  ({ profile }: StoreState): UserProfile[Key] | undefined =>
    profile.currentUser?.[key];

export const selectProfileProperty =
  <Key extends keyof ProfileState>(key: Key) =>
  ({ profile }: StoreState): ProfileState[Key] =>
    profile[key];

/** Keep the selector: each call makes a new one, with a memory of its own. */
export const selectCurrentUserProperties = <Key extends keyof UserProfile>(keys: readonly Key[]) =>
  createPicker(keys, selectCurrentUser);

/** Keep the selector: each call makes a new one, with a memory of its own. */
export const selectProfileProperties = <Key extends keyof ProfileState>(keys: readonly Key[]) =>
  createPicker(keys, selectProfile);

/** What the profile pages edit. */
export const selectUserProfileData = createSelector([selectProfile], (profile) => {
  const { currentUser, isUpdating, updateProfileError } = profile;
  return {
    id: currentUser?.id ?? -1,
    firstName: currentUser?.firstName,
    lastName: currentUser?.lastName,
    username: currentUser?.username ?? '',
    email: currentUser?.email,
    photo: currentUser?.photo ?? '',
    photoBlurhash: currentUser?.photoBlurhash,
    location: currentUser?.location,
    url: currentUser?.url,
    isUpdating,
    updateProfileError,
    goalReachedToday: currentUser?.goalReachedToday ?? false,
  };
});

export const selectNotificationsTime = ({ profile }: StoreState) => profile.notificationsTime || 9;

export const selectCurrentUserStreaks = createSelector(
  [
    ({ profile }: StoreState) => profile.userProgress.currentStreak,
    ({ profile }: StoreState) => profile.userProgress.previousStreak,
    ({ profile }: StoreState) => profile.userProgress.longestStreak,
    ({ profile }: StoreState) => profile.userProgress.freezeOpportunityDays,
    ({ profile }: StoreState) => profile.currentUser?.goalReachedToday,
  ],
  (currentStreak, previousStreak, longestStreak, freezeOpportunityDays, goalReachedToday) => ({
    currentStreak,
    previousStreak,
    longestStreak,
    freezeOpportunityDays,
    goalReachedToday,
  }),
);

export const selectUserProgress = ({ profile }: StoreState) => profile.userProgress;
export const selectOnboardingTooltips = ({ profile }: StoreState) => profile.showOnboardingTooltips;
export const selectIsCurrentProfileInfoFetched = ({ profile }: StoreState) => profile.isCurrentProfileInfoFetched;

export function selectPhoneNumberType({ profile }: StoreState): 'verified' | 'unverified' | undefined {
  if (profile.phoneNumber) return 'verified';
  return profile.unverifiedPhoneNumber ? 'unverified' : undefined;
}

export const selectCurrentUserPhoneNumber = (state: StoreState) =>
  selectPhoneNumberType(state) === 'unverified' ? state.profile.unverifiedPhoneNumber : state.profile.phoneNumber;

export const selectHasCompletedProfile = ({ profile }: StoreState) => profile.hasCompletedProfile;
export const selectChosenCharacter = ({ profile }: StoreState) => profile.currentUser?.chosenCharacter;
export const selectTotalSessions = ({ profile }: StoreState) => profile.totalSessions;
export const selectMultiplayerData = ({ profile }: StoreState) => profile.multiplayerData;
