import { useEffect, useRef } from 'react';

import { navigateToInAppAnnouncementsPage } from '@/navigation/navigation';
import { usePageRaceConditions } from '@/navigation/page-stack/use-pages-race-conditions';
import { useAppSelector } from '@/store/hooks';
import { selectIsCurrentProfileInfoFetched, selectProfileProperty } from '@/store/profile/profile-selectors';

/** The announcements that were shown since the app started. */
const shownAnnouncements = new Set<string>();
const selectWhatsNew = selectProfileProperty('whatsNew');
const DELAY_MS = 100;

/** Opens the server's news once, as soon as no other page is in their way. */
export function AppUpdateListener() {
  const whatsNew = useAppSelector(selectWhatsNew);
  const isCurrentProfileInfoFetched = useAppSelector(selectIsCurrentProfileInfoFetched);
  const key = whatsNew && JSON.stringify(whatsNew);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  usePageRaceConditions({
    pageName: 'bv.InAppAnnouncementsPage',
    enabled: isCurrentProfileInfoFetched && key !== undefined && !shownAnnouncements.has(key),
    onSuccess() {
      if (!whatsNew || !key || shownAnnouncements.has(key)) return;
      shownAnnouncements.add(key);
      const { title, messages } = whatsNew;
      timer.current = setTimeout(() => void navigateToInAppAnnouncementsPage({ props: { title, messages } }), DELAY_MS);
    },
  });
  return null;
}
