import { useEffect, useMemo, useRef, useState } from 'react';

import { deleteNotification, getUserNotifications, postNotificationWasClicked } from '@/api/notification-calls';
import { timeout } from '@/foundation/timeout';
import { normalizeNotification, type UserNotification } from '@/store/notifications/notification-normalisers';
import { usePagination } from '@/ui/use-pagination';

export const ROW_FADE_MS = 200;

/** Each row that has been removed since lets the server's next page begin one row too late. */
type NextPage = { address: string; removalsBefore: number };

const NONE: ReadonlySet<number> = new Set();
const withId = (id: number) => (ids: ReadonlySet<number>) => new Set(ids).add(id);
const withoutId = (id: number) => (ids: ReadonlySet<number>) => new Set([...ids].filter((other) => other !== id));

/**
 * The reader's notifications, page by page. What was read or removed here stays so, though a page that was asked for
 * before may say otherwise.
 */
export function useNotificationList({ beforeRemoval }: { beforeRemoval?: () => void } = {}) {
  const [read, setRead] = useState(NONE);
  const [leaving, setLeaving] = useState(NONE);
  const [removed, setRemoved] = useState(NONE);
  const removals = useRef(0);

  const { data, requestStatus, refresh, loadMore } = usePagination<UserNotification, NextPage>(async (next) => {
    const removalsBefore = removals.current;
    const { notifications, meta } = await getUserNotifications(
      next && moveBack(next.address, removalsBefore - next.removalsBefore),
    );
    return {
      items: notifications.map(normalizeNotification),
      next: meta.next ? { address: meta.next, removalsBefore } : undefined,
    };
  });
  useEffect(refresh, [refresh]);
  const notifications = useMemo(() => data.filter(({ id }) => !removed.has(id)), [data, removed]);

  return {
    notifications,
    requestStatus,
    refresh,
    loadMore,
    read,
    /** They have faded out, and come back if the server keeps them. */
    leaving,

    async markAsRead(id: number) {
      try {
        await postNotificationWasClicked({ notificationId: id });
        setRead(withId(id));
      } catch {
        // It stays unread.
      }
    },

    async remove(id: number) {
      setLeaving(withId(id));
      try {
        await Promise.all([deleteNotification(id), timeout(ROW_FADE_MS)]);
        removals.current += 1;
        beforeRemoval?.();
        setRemoved(withId(id));
      } catch {
        setLeaving(withoutId(id));
      }
    },
  };
}

const moveBack = (next: string, rows: number) =>
  next.replace(/(?<=[?&]offset=)\d+/, (offset) => String(Math.max(0, Number(offset) - rows)));
