import { useState } from 'react';
import { Animated } from 'react-native';

import { useAppSelector } from '@/store/hooks';
import { selectLoggedState } from '@/store/profile/profile-selectors';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { ScreenTemplate } from '@/ui/screen-template';
import { useBackHandler } from '@/ui/use-back-handler';
import { useClosePage } from '@/ui/use-close-page';

import { AuthPage } from '../sign-in/auth-page';
import { NotificationList } from './notification-list';

/** What the app had to tell the reader. */
export function NotificationsPage() {
  const isLoggedIn = useAppSelector(selectLoggedState);
  const { closePage } = useClosePage();
  const [scrollY] = useState(() => new Animated.Value(0));
  useBackHandler(closePage, [closePage]);
  return (
    <ScreenTemplate
      testID="bv.NotificationsPage"
      topbarProps={{ title: PAGES_STRINGS['bv.NotificationsPage'].title, scrollY, onClose: closePage }}
    >
      {isLoggedIn ? (
        <NotificationList scrollY={scrollY} />
      ) : (
        // The back button belongs to this page.
        <AuthPage locationAnalytics="notification" isTabFocused={false} />
      )}
    </ScreenTemplate>
  );
}
