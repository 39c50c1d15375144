import { pushMessaging } from '@corvane/platform/push-messaging';
import type { TappedNotification } from '@corvane/platform/push-messaging-types';
import { useEffect } from 'react';

import { openNotification } from './push-notification';

const LAUNCH_DELAY_MS = 100;

/** Of this run: the system may tell a tap twice, and the main screen may come a second time. */
const openedIds = new Set<string>();

/** Opens what a tapped notification is about, whether the tap has started the app or brought it back. */
export function usePushNotifications() {
  useEffect(() => {
    void pushMessaging
      .getLaunchNotification()
      .catch(() => undefined)
      .then((notification) => notification && setTimeout(() => openOnce(notification), LAUNCH_DELAY_MS));
    return pushMessaging.addTapListener(openOnce);
  }, []);
}

function openOnce(notification: TappedNotification) {
  if (openedIds.has(notification.id)) return;
  openedIds.add(notification.id);
  openNotification(notification);
}
