import {
  CharactersProgressReply,
  CurrentUserReply,
  DailyProgressReply,
  type MultiplayerWins,
  NotificationPreferencesReply,
  type NotificationPreferencesBody,
  type OnboardingFlags,
  PhotoReply,
  ResetLinkReply,
  type UserPatchBody,
  UserProgressReply,
} from '@corvane/contract/account';
import { LeaderboardReply } from '@corvane/contract/social';

import { getLocalDay } from '@/foundation/device/local-day';

import { encodeFields, withQuery } from './addresses';
import { getRequest, patchRequest, postRequest, putRequest } from './api-client';
import { NotificationService } from './notification-service';
import { readReply } from './read-reply';
import { type ApiRequestError, FORM_HEADERS } from './request-types';
import { getVersionDigits } from './version-tag';

/** In minutes, to be added to local time to reach UTC. */
export const getTimezoneOffset = () => getLocalDay().offset;

type ProfileRequest = {
  /** Loads the profile of another session, whose token isn't stored yet. */
  token?: string;
  includeNotifications?: boolean;
  /** Makes the server take the app for another version. */
  appVersionOverride?: string;
  newSession?: boolean;
};

export async function getCurrentProfileInfo({
  token,
  includeNotifications = false,
  appVersionOverride,
  newSession = false,
}: ProfileRequest = {}) {
  const path = withQuery('/current/', {
    updated: true,
    notifications_token: includeNotifications ? await NotificationService.getFirebaseToken() : undefined,
    tz: getTimezoneOffset(),
    version: appVersionOverride ?? getVersionDigits(),
    new_session: newSession ? 'true' : undefined,
  });
  const options = token ? { headers: { Authorization: `Bearer ${token}` } } : {};
  return readReply(CurrentUserReply, getRequest(path, options));
}

const getDevicePath = (pushToken: string) => `/tztoken/${encodeURIComponent(pushToken)}/`;

export async function getCurrentProfileNotificationsInfo() {
  const pushToken = await NotificationService.getFirebaseToken();
  if (!pushToken) {
    const missing: ApiRequestError = { status: null, data: 'missing notifications token' };
    throw missing;
  }
  const path = withQuery(`${getDevicePath(pushToken)}preferences/`, { timezone: getTimezoneOffset() });
  return readReply(NotificationPreferencesReply, getRequest(path));
}

export const updateNotificationsConfig = (settings: NotificationPreferencesBody, pushToken: string) =>
  patchRequest(getDevicePath(pushToken), settings);

export const updateNotificationsIdentifier = (pushToken: string, timezone: number) =>
  putRequest(getDevicePath(pushToken), { timezone });

export const fetchUserProgress = () => readReply(UserProgressReply, getRequest('/user/progress/'));

/** `month` counts from 1. */
export function fetchUserProgressDaily(month: number, year: number) {
  const path = withQuery('/user/progress/daily/', { month: `${year}-${String(month).padStart(2, '0')}` });
  return readReply(DailyProgressReply, getRequest(path));
}

export const fetchLeaderboard = (type?: 'longest' | 'weekly') =>
  readReply(LeaderboardReply, getRequest(withQuery('/user/leaderboard/streak/', { type })));

export const getUserCharactersProgress = () =>
  readReply(CharactersProgressReply, getRequest('/user/progress/characters/'));

const patchUser = (userId: number, fields: UserPatchBody) => patchRequest(`/user/${userId}/`, fields);

export const updateProfileInfo = patchUser;

type EmailPreferences = { id: number; emailSubscribed?: { daily?: boolean; weekly?: boolean; product?: boolean } };

export const updateUserPreferences = ({ id, emailSubscribed }: EmailPreferences) =>
  patchUser(id, {
    daily_emails: emailSubscribed?.daily,
    subscribed: emailSubscribed?.weekly,
    product_emails: emailSubscribed?.product,
  });

export const updateNotificationsTime = (userId: number, hour: number) =>
  patchUser(userId, { daily_notification_time: hour });

export const updateUserShowRateModal = (userId: number, showRate: boolean) =>
  patchUser(userId, { show_rate: showRate });

export const updateOnboardingTooltips = (userId: number, tooltips: OnboardingFlags) =>
  patchUser(userId, { creation_onboarding: tooltips });

export const updateMultiplayerData = (userId: number, wins: MultiplayerWins) =>
  patchUser(userId, { multiplayer_data: wins });

export const patchUserSetupGoals = ({ userId, goals }: { userId: number; goals: string[] }) =>
  patchUser(userId, { goals });

type UnverifiedPhoneNumber = { userId: number; unverifiedPhoneNumber: string };

/** An empty text clears the number. */
export const patchCurrentUserUnverifiedPhoneNumber = ({ userId, unverifiedPhoneNumber }: UnverifiedPhoneNumber) =>
  patchUser(userId, { phone_number_unverified: unverifiedPhoneNumber });

export const deleteCurrentUserPhoneNumber = () => postRequest('/user/remove_phone/');

export const putProfilePicture = (picture: FormData) =>
  readReply(PhotoReply, postRequest('/user/upload_photo/', picture));

/** The address comes percent-encoded. */
export const sendForgotPasswordEmail = (encodedEmail: string) =>
  postRequest(`/user/forgot_password/?email=${encodedEmail}`);

export const getUserTokenValidation = (uid: string, token: string) =>
  readReply(ResetLinkReply, getRequest(withQuery('/user/reset_password/', { uid, token })));

export const updateUserPassword = (uid: string, token: string, password: string) =>
  postRequest(withQuery('/user/reset_password/', { uid, token }), encodeFields({ new_password: password }), {
    headers: FORM_HEADERS,
  });

export const sendUserAAID = ({ aaid }: { aaid: string }) => postRequest('/marketing/android/aaid/', { aaid });
