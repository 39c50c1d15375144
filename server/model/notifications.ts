import type { NotificationReply, NotificationsReply } from '@corvane/contract/notification';

import { metaOf, type Page } from './pages.ts';
import type { World } from './world.ts';

export type NotificationContent = Omit<NotificationReply, 'id' | 'created_at' | 'was_clicked'>;
type Row = { id: number; created_at: string; was_clicked: number; content: string; total: number };

const EMPTY: NotificationContent = {
  title: null,
  body: null,
  category: null,
  avatar_url: null,
  destination_app_screen: null,
  destination_path: null,
  resource_id: null,
  resource_type: null,
  tracking_id: null,
  open_share_modal: false,
  open_engagement_drawer: false,
};

export function notify({ sql, now }: World, userId: number, content: NotificationContent) {
  sql.run`insert into notifications (user_id, created_at, content)
    values (${userId}, ${now().toISOString()}, ${JSON.stringify(content)})`;
}

export function listNotifications({ sql }: World, userId: number, page: Page): NotificationsReply {
  const { limit = 20, offset = 0 } = page;
  const rows = sql.all<Row>`select id, created_at, was_clicked, content, count(*) over () total from notifications
    where user_id = ${userId} order by id desc limit ${limit} offset ${offset}`;
  const notifications = rows.map(({ id, created_at, was_clicked, content }) => ({
    ...EMPTY,
    ...JSON.parse(content),
    id,
    created_at,
    was_clicked: was_clicked === 1,
  }));
  return { notifications, meta: metaOf('notification/user/', page, rows[0]?.total ?? 0) };
}
