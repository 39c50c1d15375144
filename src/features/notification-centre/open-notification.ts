import { readId } from '@/foundation/texts/read-integer';
import { navigateToPageByPath } from '@/navigation/navigate-to-page-by-path';
import { navigateToUserPage } from '@/navigation/navigation';
import type { UserNotification } from '@/store/notifications/notification-normalisers';
import {
  ARTICLE_BY_ID_NOTIFICATION_ROUTE,
  getCustomShareEntityByTrackingId,
  matchProfileNotification,
} from '@/store/notifications/notification-routes';

/** Opens what the notification is about, if the app has a page for it. */
export function handleNavigationOnPress(notification: UserNotification) {
  const { destinationAppScreen, destinationPath, resourceId, trackingId, openShare, id } = notification;
  const isArticle = destinationAppScreen === ARTICLE_BY_ID_NOTIFICATION_ROUTE && readId(resourceId) !== undefined;
  if (isArticle && trackingId !== 'import_reminder') return; // the app has no articles
  if (navigateToPageByPath({ path: destinationPath })) return;
  if (matchProfileNotification(destinationAppScreen)) openUser(notification, openShare ? { notifId: id } : undefined);
}

/** Has the person's page open its way to share it. */
export const shareUser = (notification: UserNotification) => openUser(notification, {});

function openUser({ resourceId, trackingId }: UserNotification, share?: { notifId?: number }) {
  const userId = readId(resourceId);
  if (userId === undefined) return;
  const entity = getCustomShareEntityByTrackingId(trackingId);
  const openShare = share && { entity, notifTrackingId: trackingId ?? undefined, ...share };
  void navigateToUserPage({ props: { userId, fetchUserBy: 'id', ...(openShare && { openShare }) } }).catch(() => {});
}
