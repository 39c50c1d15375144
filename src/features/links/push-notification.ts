import { PushNotificationPayload } from '@corvane/contract/notification';
import { read } from '@corvane/contract/read';
import type { TappedNotification } from '@corvane/platform/push-messaging-types';

import { postClickNotificationMulticast, postNotificationWasClicked } from '@/api/notification-calls';
import { APP_HOSTS } from '@/foundation/build/app-keys';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { readInteger } from '@/foundation/texts/read-integer';
import { navigateToPageByPath } from '@/navigation/navigate-to-page-by-path';

/** Opens the page that a tapped notification names, and tells analytics and the server of the tap. */
export function openNotification({ data, title, body, subtitle }: TappedNotification) {
  const payload = readPayload(data);
  if (!navigateToPageByPath({ path: payload.destination_path }) && !payload.screen) return;
  handleAnalyticsNotification({ data: payload, title, body, iosSubtitle: subtitle });
  reportClick(payload);
}

/** Anything may stand there; a bad field counts as absent. */
function readPayload(data: unknown): PushNotificationPayload {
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

export function handleAnalyticsNotification({ data, title, body, iosSubtitle }: OpenedNotification) {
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

function reportClick(data: PushNotificationPayload) {
  const { notificationId } = getNotificationParams(data);
  const { multicast_group_id: multicastGroupId } = data;
  const queryParams = { pushNotification: true };
  if (multicastGroupId) postClickNotificationMulticast({ multicastGroupId, queryParams }).catch(ignore);
  else if (notificationId !== undefined) postNotificationWasClicked({ notificationId, queryParams }).catch(ignore);
}

const ignore = () => {};
