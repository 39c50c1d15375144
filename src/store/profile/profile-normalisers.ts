import type {
  CurrentUserReply,
  DailyProgressEntry,
  MultiplayerWins,
  NotificationPreferencesBody,
  NotificationPreferencesReply,
  UserPatchBody,
  UserProgressReply,
} from '@corvane/contract/account';
import type { OAuthTokenReply } from '@corvane/contract/sign-in';
import type { Character } from '@corvane/contract/story';

import { ONBOARDING_TOOLTIPS, ONBOARDING_TOOLTIPS_MAPPER } from '@/foundation/onboarding-tooltips';
import { markStart, measureMark, PERFORMANCE_MEASUREMENT_STRINGS } from '@/foundation/reports/performance-marks';
import { getStorageValue } from '@/foundation/storage/storage';

import {
  normalizeProfileNotificationsApiResponse,
  type NotificationFlags,
  transformFrontendNotificationsToApi,
} from '../notifications/notification-items';

export type { DailyProgressEntry };
export type MultiplayerData = Required<MultiplayerWins>;

export type UserProfile = NotificationFlags & {
  id: number;
  email: string;
  username: string;
  firstName: string;
  lastName: string;
  photo: string;
  photoBlurhash?: string;
  dateJoined: string;
  /** Of the app with which the account started. */
  startAppVersion?: number;
  emailSubscribed: { daily?: boolean; weekly?: boolean; product?: boolean };
  chaptersCompleted: number;
  storiesCompleted: number;
  earnedCharacters: number;
  chosenCharacter?: Character | null;
  goalReachedToday: boolean;
  installedWidget?: boolean;
  /** These two are known only from an edit, until the next profile load. */
  url?: string;
  location?: string;
};

export type TooltipValues = Record<string, unknown>;

export type CurrentActionsData = {
  showRate: boolean;
  notifications: never[];
  didOnboarding?: boolean;
  showOnboardingTooltips: TooltipValues;
  userType?: string;
  totalActiveDays: number;
};

export function normalizeProfile(reply: CurrentUserReply) {
  markStart(PERFORMANCE_MEASUREMENT_STRINGS.NORMALIZE_PROFILE_START_MARK);
  const profile: UserProfile = {
    id: reply.id,
    email: reply.email ?? '',
    username: reply.username ?? '',
    firstName: reply.first_name ?? '',
    lastName: reply.last_name ?? '',
    photo: (reply.photo ?? '').replace(/^http:\/\//i, 'https://'),
    photoBlurhash: reply.photo_blurhash,
    dateJoined: reply.date_joined ?? '',
    startAppVersion: reply.start_app_version,
    ...normalizeProfileNotificationsApiResponse(reply),
    emailSubscribed: { daily: reply.daily_emails, weekly: reply.subscribed, product: reply.product_emails },
    chaptersCompleted: reply.num_chapters_completed ?? 0,
    storiesCompleted: reply.num_stories_completed ?? 0,
    earnedCharacters: reply.num_earned_characters ?? 0,
    chosenCharacter: reply.chosen_character,
    goalReachedToday: reply.goal_reached_today ?? false,
    installedWidget: reply.has_widget,
  };
  const currentActionsData: CurrentActionsData = {
    showRate: reply.show_rate ?? false,
    notifications: [],
    didOnboarding: reply.did_onboarding,
    showOnboardingTooltips: getTooltipValues(reply.creation_onboarding ?? {}),
    userType: reply.user_type,
    totalActiveDays: (getStorageValue('total_active_days_testing_mode') || reply.total_active_days) ?? 1,
  };
  const wins = reply.multiplayer_data;
  const multiplayerData: MultiplayerData = {
    ancient_rome: wins?.ancient_rome ?? 0,
    britain: wins?.britain ?? 0,
    colonial_america: wins?.colonial_america ?? 0,
    united_states: wins?.united_states ?? 0,
  };
  measureMark({
    startMark: PERFORMANCE_MEASUREMENT_STRINGS.NORMALIZE_PROFILE_START_MARK,
    measurementName: PERFORMANCE_MEASUREMENT_STRINGS.NORMALIZE_PROFILE_MEASUREMENT,
  });
  return { profile, currentActionsData, multiplayerData };
}

/** One value for every known tooltip, under its camel-case name; a name that `values` lacks gets its default. */
export const getTooltipValues = (values: TooltipValues): TooltipValues =>
  Object.fromEntries(
    ONBOARDING_TOOLTIPS.map(({ key, default: defaultValue }) => {
      const name = ONBOARDING_TOOLTIPS_MAPPER[key];
      return [name, values[name] ?? defaultValue];
    }),
  );

export type ProfileNotifications = NotificationFlags & {
  timezone?: string;
  /** The hour of the day. */
  notificationsTime?: number;
  notificationsToken?: string;
};

export const normalizeProfileNotifications = (reply: NotificationPreferencesReply): ProfileNotifications => ({
  timezone: reply.timezone,
  notificationsTime: reply.notifications_time,
  notificationsToken: reply.notifications_token,
  ...normalizeProfileNotificationsApiResponse(reply),
});

export function normalizeProgressResponse(reply: UserProgressReply) {
  markStart(PERFORMANCE_MEASUREMENT_STRINGS.NORMALIZE_READS_BY_DAY_START_MARK);
  return {
    dailyProgress: reply.daily_progress,
    previousStreak: reply.previous_streak,
    currentStreak: reply.current_streak,
    longestStreak: reply.longest_streak,
    totalFreezes: reply.total_freezes,
    freezeOpportunityDays: reply.daily_progress.filter(({ progress }) => progress === 'freeze-opportunity').length,
  };
}

export const normalizeAuthenticate = (reply: OAuthTokenReply) => ({
  accessToken: reply.access_token,
  expiresIn: reply.expires_in,
  refreshToken: reply.refresh_token,
  scope: reply.scope,
  tokenType: reply.token_type,
});
export type AuthTokens = ReturnType<typeof normalizeAuthenticate>;

export const transformToUserApi = (profile: Partial<UserProfile>): UserPatchBody => ({
  first_name: profile.firstName,
  last_name: profile.lastName,
  username: profile.username,
  email: profile.email,
  photo: profile.photo,
  url: profile.url,
  location: profile.location,
  chosen_character: profile.chosenCharacter?.id,
});

export const transformToNotificationConfigApi = (edit: Partial<ProfileNotifications>): NotificationPreferencesBody => ({
  notifications_time: edit.notificationsTime,
  timezone: edit.timezone,
  ...transformFrontendNotificationsToApi(edit),
});
