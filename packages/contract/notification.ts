import { Meta } from './paging.ts';
import { type Static, Type } from './schema.ts';

const text = Type.Optional(Type.Nullable(Type.String()));

export const NotificationReply = Type.Object({
  id: Type.Integer(),
  title: text,
  body: text,
  category: text,
  avatar_url: text,
  created_at: Type.String(),
  destination_app_screen: text,
  destination_path: text,
  resource_id: Type.Optional(Type.Nullable(Type.Union(Type.Integer(), Type.String()))),
  resource_type: text,
  tracking_id: text,
  was_clicked: Type.Optional(Type.Boolean()),
  open_share_modal: Type.Optional(Type.Nullable(Type.Boolean())),
  open_engagement_drawer: Type.Optional(Type.Nullable(Type.Boolean())),
});
export type NotificationReply = Static<typeof NotificationReply>;

export const NotificationsReply = Type.Object({ notifications: Type.Array(NotificationReply), meta: Meta });
export type NotificationsReply = Static<typeof NotificationsReply>;

export const UnreadNotificationsReply = Type.Object({ count: Type.Integer() });
export type UnreadNotificationsReply = Static<typeof UnreadNotificationsReply>;

const textOrNumber = Type.Optional(Type.Union(Type.String(), Type.Number()));

/** What a push carries beside its texts. */
export const PushNotificationPayload = Type.Object({
  destination_path: Type.Optional(Type.String()),
  screen: Type.Optional(Type.String()),
  id: textOrNumber,
  type: Type.Optional(Type.String()),
  content_type: Type.Optional(Type.String()),
  notification_id: textOrNumber,
  multicast_group_id: textOrNumber,
});
export type PushNotificationPayload = Static<typeof PushNotificationPayload>;
