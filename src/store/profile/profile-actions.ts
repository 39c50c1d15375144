import { createAction } from '@reduxjs/toolkit';

import type { ApiRequestError } from '@/api/request-types';
import type { LocalDay } from '@/foundation/device/local-day';

import type { UserNotification } from '../notifications/notification-normalisers';
import type {
  CurrentActionsData,
  MultiplayerData,
  ProfileNotifications,
  TooltipValues,
  UserProfile,
} from './profile-normalisers';
import type { UserProgress, WhatsNew } from './profile-state';
import type { User } from '../users/user-normalisers';

export const postLoginAction = createAction('profile/postLoginAction');
export const postLogoutAction = createAction('profile/postLogoutAction');

export const fetchCurrentProfileInfoPending = createAction('profile/fetchCurrentProfileInfo/pending');
export const fetchCurrentProfileInfoRejected = createAction('profile/fetchCurrentProfileInfo/rejected');
export const fetchCurrentProfileInfoFulfilled = createAction<{
  profile: UserProfile;
  currentActionsData: CurrentActionsData;
  user: User;
  totalSessions: number;
  whatsNew?: WhatsNew;
  profileDay: LocalDay;
}>('profile/fetchCurrentProfileInfo/fulfilled');
export const dayEndedAction = createAction('profile/dayEndedAction');

export const fetchCurrentProfileNotificationsAction = createAction<{ profileNotifications: ProfileNotifications }>(
  'profile/fetchCurrentProfileNotificationsAction',
);
export const updateMultiplayerDataAction = createAction<{ multiplayerData: Partial<MultiplayerData> }>(
  'profile/updateMultiplayerDataAction',
);

export const fetchUserProgressPending = createAction<{ initialLoading: boolean }>('profile/fetchUserProgress/pending');
export const fetchUserProgressRejected = createAction<{ error: ApiRequestError }>('profile/fetchUserProgress/rejected');
export const fetchUserProgressFulfilled = createAction<Omit<UserProgress, 'requestStatus'>>(
  'profile/fetchUserProgress/fulfilled',
);

export const updateNotificationsConfigAction = createAction<{ notificationsConfig: Partial<ProfileNotifications> }>(
  'profile/updateNotificationsConfigAction',
);
export const updateNotificationsIdentifierPending = createAction('profile/updateNotificationsIdentifier/pending');
export const updateNotificationsIdentifierRejected = createAction<{ error: string }>(
  'profile/updateNotificationsIdentifier/rejected',
);
export const updateNotificationsIdentifierFulfilled = createAction<{
  notificationsConfig: { notificationsToken: string; timezone?: string };
}>('profile/updateNotificationsIdentifier/fulfilled');

export const updateProfilePending = createAction('profile/updateProfile/pending');
export const updateProfileRejected = createAction<{ error: string }>('profile/updateProfile/rejected');
export const updateProfileFulfilled = createAction<{
  userProfile: Partial<UserProfile> & { id: number };
  didOnboarding?: boolean;
}>('profile/updateProfile/fulfilled');
export const updateProfilePictureAction = createAction<{ url: string; userId: number }>(
  'profile/updateProfilePictureAction',
);

export const updateUserPreferencesPending = createAction('profile/updateUserPreferences/pending');
export const updateUserPreferencesRejected = createAction<{ error: ApiRequestError }>(
  'profile/updateUserPreferences/rejected',
);
export const updateUserPreferencesFulfilled = createAction<{ userProfile: Pick<UserProfile, 'emailSubscribed'> }>(
  'profile/updateUserPreferences/fulfilled',
);

export const updateOnboardingTooltipAction = createAction<{ onboardingTooltips: TooltipValues }>(
  'profile/updateOnboardingTooltipAction',
);

export const updateCurrentUserUnverifiedPhoneNumberAction = createAction<{ unverifiedPhoneNumber: string }>(
  'profile/updateCurrentUserUnverifiedPhoneNumberAction',
);
export const updateCurrentUserPhoneNumberAction = createAction<{ phoneNumber: string }>(
  'profile/updateCurrentUserPhoneNumberAction',
);
export const deleteCurrentUserPhoneNumberAction = createAction('profile/deleteCurrentUserPhoneNumberAction');
export const updateCurrentUserHasCompletedProfileAction = createAction(
  'profile/updateCurrentUserHasCompletedProfileAction',
);

/** `addition` may be negative. */
export const updateFreezeCountAction = createAction<{ addition: number }>('profile/updateFreezeCountAction');
export const freezeCompletedAction = createAction('profile/freezeCompletedAction');
export const updateCurrentUserStreakAction = createAction<{ newCurrentStreak: number; newLongestStreak: number }>(
  'profile/updateCurrentUserStreakAction',
);
export const updateUserShowRateModalFulfilled = createAction<{ showRate: boolean }>(
  'profile/updateUserShowRateModal/fulfilled',
);

export const deleteNotificationAction = createAction<{ notificationId: number }>('profile/deleteNotificationAction');
export const fetchInitialNotificationsAction = createAction<{ notifications: UserNotification[] }>(
  'profile/fetchInitialNotificationsAction',
);
export const fetchCurrentUnreadNotificationsAction = createAction<{ currentUnreadNotifications: number }>(
  'profile/fetchCurrentUnreadNotificationsAction',
);
export const updateNewNotificationsCountAction = createAction('profile/updateNewNotificationsCountAction');
