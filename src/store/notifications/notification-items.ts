import { COMMON_STRINGS } from '@/texts/common-strings';

const { contentRecommendations, streakAndHabit } = COMMON_STRINGS.notifications;

/** The switches of the notification settings, in the order in which they are shown. */
export const NOTIFICATION_ITEMS = [
  { frontend: 'notificationsOn', backend: 'notifications_on', type: 'daily', ...contentRecommendations },
  {
    frontend: 'notificationsStreak',
    backend: 'notifications_streak',
    type: 'streak-and-reading-habit',
    ...streakAndHabit,
  },
] as const;

export type NotificationFlags = { notificationsOn: boolean; notificationsStreak: boolean };
type NotificationFlagsReply = { notifications_on?: boolean; notifications_streak?: boolean };

export const transformFrontendNotificationsToApi = (flags: Partial<NotificationFlags>): NotificationFlagsReply => ({
  notifications_on: flags.notificationsOn,
  notifications_streak: flags.notificationsStreak,
});

export const normalizeProfileNotificationsApiResponse = (reply: NotificationFlagsReply): NotificationFlags => ({
  notificationsOn: reply.notifications_on ?? false,
  notificationsStreak: reply.notifications_streak ?? false,
});
