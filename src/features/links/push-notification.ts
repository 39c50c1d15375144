import { PushNotificationPayload } from '@corvane/contract/notification';
import { read } from '@corvane/contract/read';

import { postClickNotificationMulticast, postNotificationWasClicked } from '@/api/notification-calls';
import { APP_HOSTS } from '@/foundation/build/app-keys';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { readInteger } from '@/foundation/texts/read-integer';

export const useHandlePushNotifications = () => ({ handleAnalyticsNotification });

/** Anything may stand there; a bad field counts as absent. */
export function readPayload(data: unknown): PushNotificationPayload {
  try {
    return read(PushNotificationPayload, data);
  } catch {
    return {};
  }
}

type OpenedNotification = {
  data: PushNotificationPayload;
  title?: string | null;
  body?: string | null;
  iosSubtitle?: string | null;
};

function handleAnalyticsNotification({ data, title, body, iosSubtitle }: OpenedNotification) {
  const { dataId, dataScreen, type, contentType } = getNotificationParams(data);
  const url = getAnalyticsUrl(getPathParam(dataScreen), dataId);
  const properties = {
    type: type || 'no-type',
    contentType: contentType || 'no-content-type',
    ...(url && { url }),
    title: title ?? 'none',
    body: body ?? 'none',
    ios_subtitle: iosSubtitle ?? 'none',
  };
  Analytics.logEvent(Events.consumption.successfulNotification, properties, ['amplitude']);
}

export const getNotificationParams = (data: PushNotificationPayload) => ({
  dataId: readInteger(data.id),
  dataScreen: data.screen,
  type: data.type,
  contentType: data.content_type,
  notificationId: readInteger(data.notification_id),
});

const PATH_WORDS = new Map([
  ['article_screen_by_id', 'article'],
  ['article_screen', 'idea'],
  ['stash_screen', 'stash'],
  ['profile_screen', 'u'],
]);

const getPathParam = (screen = '') => PATH_WORDS.get(screen);

/** The content's page on the web site of the sister app, by which analytics knows it. */
const getAnalyticsUrl = (word?: string, id?: number) =>
  word && id !== undefined ? `https://${APP_HOSTS.sisterWebDomain}/${word}/${id}/` : undefined;

export function reportClick(data: PushNotificationPayload) {
  const { notificationId } = getNotificationParams(data);
  const { multicast_group_id: multicastGroupId } = data;
  const queryParams = { pushNotification: true };
  if (multicastGroupId) postClickNotificationMulticast({ multicastGroupId, queryParams }).catch(ignore);
  else if (notificationId !== undefined) postNotificationWasClicked({ notificationId, queryParams }).catch(ignore);
}

const ignore = () => {};
