import { pushMessaging } from '@corvane/platform/push-messaging';
import type { TappedNotification } from '@corvane/platform/push-messaging-types';
import { useEffect, useEffectEvent } from 'react';

import { useNavigateToPageByPath } from '@/navigation/navigate-to-page-by-path';

import { readPayload, reportClick, useHandlePushNotifications } from './push-notification';

const LAUNCH_DELAY_MS = 100;

/** Of this run: the system may tell a tap twice, and the main screen may come a second time. */
const openedIds = new Set<string>();

/**
 * Opens the page that a tapped notification names, whether the tap has started the app or brought it back, and tells
 * analytics and the server of it.
 */
export function usePushNotifications() {
  const { navigateToPageByPath } = useNavigateToPageByPath();
  const { handleAnalyticsNotification } = useHandlePushNotifications();

  const open = useEffectEvent(({ id, data, title, body, subtitle }: TappedNotification) => {
    if (openedIds.has(id)) return;
    openedIds.add(id);
    const payload = readPayload(data);
    if (!navigateToPageByPath({ path: payload.destination_path }) && !payload.screen) return;
    handleAnalyticsNotification({ data: payload, title, body, iosSubtitle: subtitle });
    reportClick(payload);
  });

  useEffect(() => {
    void pushMessaging
      .getLaunchNotification()
      .catch(() => undefined)
      .then((notification) => notification && setTimeout(() => open(notification), LAUNCH_DELAY_MS));
    return pushMessaging.addTapListener((notification) => open(notification));
  }, []);
}
