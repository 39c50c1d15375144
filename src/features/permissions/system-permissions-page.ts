import { useEffect, useEffectEvent } from 'react';

import { isOverAndroid13 } from '@/foundation/device/device';
import { VIEW_OBJECT_CONTROLLER } from '@/foundation/storage/view-object';
import { navigateToAllowNotificationsPage } from '@/navigation/navigation';
import { useAppSelector } from '@/store/hooks';
import { selectProfileProperty } from '@/store/profile/profile-selectors';
import { useClosePage } from '@/ui/use-close-page';

type SystemPermissionsPageProps = { type: 'notifications' };

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.SystemPermissionsPage': SystemPermissionsPageProps;
  }
}

const SESSIONS_BETWEEN_QUESTIONS = 15;

/** Shows nothing: it decides whether it is time to ask for notifications again, and gives way. */
export function SystemPermissionsPage({ type }: SystemPermissionsPageProps) {
  const notificationsOn = useAppSelector(selectProfileProperty('notificationsOn'));
  const { closePage } = useClosePage();

  const decide = useEffectEvent(async () => {
    const { totalSessions } = VIEW_OBJECT_CONTROLLER.getObject();
    const isDue = isOverAndroid13() && !notificationsOn && totalSessions % SESSIONS_BETWEEN_QUESTIONS === 0;
    if (type === 'notifications' && isDue) await navigateToAllowNotificationsPage().catch(() => undefined);
    closePage();
  });
  useEffect(() => void decide(), []);
  return null;
}
