import type { NotificationReply } from '@corvane/contract/notification';
import type { Meta } from '@corvane/contract/paging';

/** An in-app notification. */
export const normalizeNotification = (reply: NotificationReply) => ({
  id: reply.id,
  title: reply.title,
  body: reply.body,
  category: reply.category,
  avatarUrl: reply.avatar_url,
  createdAt: reply.created_at,
  destinationAppScreen: reply.destination_app_screen,
  destinationPath: reply.destination_path,
  resourceId: reply.resource_id,
  resourceType: reply.resource_type,
  trackingId: reply.tracking_id,
  wasClicked: reply.was_clicked,
  openShare: reply.open_share_modal,
  openEngagementDrawer: reply.open_engagement_drawer,
});
export type UserNotification = ReturnType<typeof normalizeNotification>;

export const normalizeNotifications = (replies: NotificationReply[]) => replies.map(normalizeNotification);

export const normalizeNotificationsMetaRequest = (meta: Meta) => ({
  next: meta.next,
  limit: meta.limit,
  offset: meta.offset,
  totalCount: meta.total_count,
});
