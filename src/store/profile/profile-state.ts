import type { LocalDay } from '@/foundation/device/local-day';

import type { UserNotification } from '../notifications/notification-normalisers';
import type { DailyProgressEntry, MultiplayerData, TooltipValues, UserProfile } from './profile-normalisers';
import type { RequestStatus } from '../request-status';

export type UserProgress = {
  /** Days in a row on which the daily goal was reached. */
  currentStreak: number;
  /** The streak before the missed days, which a streak freeze restores. */
  previousStreak?: number;
  longestStreak: number;
  totalFreezes?: number;
  /** Missed days that a streak freeze can still cover. */
  freezeOpportunityDays: number;
  dailyProgress: DailyProgressEntry[];
  requestStatus?: RequestStatus;
};

export type WhatsNew = {
  id: 'whats-new';
  title: string;
  messages: { title: string; description: string; imageUrl: string; deepLink?: string }[];
};

export type ProfileState = {
  loggedIn: boolean;
  currentUser?: UserProfile;
  /** For which the user's `goalReachedToday` holds. */
  profileDay?: LocalDay;
  userProgress: UserProgress;
  isFetching: boolean;
  /** The latest profile request of this run has succeeded. */
  isCurrentProfileInfoFetched: boolean;
  isUpdating: boolean;
  updateProfileError?: string;
  /** Which tooltips and one-time hints are still to be shown. */
  showOnboardingTooltips: TooltipValues;
  multiplayerData: Partial<MultiplayerData>;
  didOnboarding?: boolean;
  showRate: boolean;
  /** "developer" marks a developer account. */
  userType?: string;
  totalActiveDays?: number;
  totalSessions?: number;
  whatsNew?: WhatsNew;
  notifications: UserNotification[];
  notificationsOn: boolean;
  notificationsStreak: boolean;
  /** The hour of the day. */
  notificationsTime?: number;
  notificationsToken?: string;
  /** Minutes to add to local time to reach UTC, as text. */
  timezone: string;
  hasSentNotificationsTokenToServer?: boolean;
  phoneNumber?: string;
  unverifiedPhoneNumber?: string;
  hasCompletedProfile?: boolean;
  createdAt: string;
};

export const initialProfileState: ProfileState = {
  loggedIn: false,
  userProgress: { currentStreak: 0, longestStreak: 0, freezeOpportunityDays: 0, dailyProgress: [] },
  isFetching: false,
  isCurrentProfileInfoFetched: false,
  isUpdating: false,
  showOnboardingTooltips: {},
  multiplayerData: {},
  showRate: false,
  notifications: [],
  notificationsOn: false,
  notificationsStreak: false,
  timezone: '',
  createdAt: '',
};
