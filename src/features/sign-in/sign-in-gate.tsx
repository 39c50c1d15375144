import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useBottomBarHeight } from '@/foundation/device/layout-hooks';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentUserId, selectProfileProperties } from '@/store/profile/profile-selectors';

import { AuthPage } from './auth-page';
import { isSignInUnderWay } from './finish-auth';

const selectSession = selectProfileProperties(['loggedIn', 'isFetching']);

type SignInGateProps = { isTabFocused: boolean; children: ReactNode };

/** Around a tab that is for readers with an account. Anybody else is asked to sign in, above the bar with the tabs. */
export function SignInGate({ isTabFocused, children }: SignInGateProps) {
  const { loggedIn, isFetching } = useAppSelector(selectSession);
  const userId = useAppSelector(selectCurrentUserId);
  const isArriving = useAppSelector(isSignInUnderWay);
  const { bottomBarHeight } = useBottomBarHeight();
  // The arrival on the main screen would close what was opened before it.
  if (!isArriving) {
    if (loggedIn && userId) return children;
    // Hidden, the sign-in page would go on taking links and the back button.
    if (isFetching || !isTabFocused) return null;
  }
  return (
    <View style={[StyleSheet.absoluteFill, { bottom: bottomBarHeight }]}>
      <AuthPage locationAnalytics="library" isTabFocused={isTabFocused} />
    </View>
  );
}
