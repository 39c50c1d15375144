import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Analytics, Events, uploadEventsAmplitude } from '@/foundation/reports/analytics';
import { SCREEN_HEADER_MARGIN } from '@/foundation/constants';
import { overlayController } from '@/foundation/controller-slots';
import { usePersistObjectCustomContexts } from '@/foundation/storage/named-contexts';
import { useGoogleSignInConfigure } from '@/foundation/device/google-sign-in-setup';
import { useSplashScreen } from '@/foundation/device/use-splash-screen';
import { useOperationKivoConfig } from '@/foundation/experiments/kivo-campaign';
import { navigateToAuthPage } from '@/navigation/navigation';
import { useRestrictNavigation } from '@/navigation/navigation-restriction';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { useBackHandler } from '@/ui/use-back-handler';
import { useStyles } from '@/ui/use-styles';

import { useDeepAndUniversalLinks } from '../links/use-deep-and-universal-links';
import { PageHeightProbe } from '../main-screen/page-height-probe';
import { useRemoveNotificationsBadge } from '../main-screen/use-remove-notifications-badge';
import { useInitAnalytics } from '../start-up/use-init-analytics';
import { useUpdateNotificationsIdentifier } from '@/store/notifications/use-update-notifications-identifier';
import { RequestTrackingListener } from '@/store/session/use-request-tracking';
import { SolvexaWelcome } from './solvexa-welcome';
import { WelcomeStories } from './welcome-stories';

type WelcomePageProps = {
  /** For the sign-in page, which calls it once the main screen is the root. */
  onSetRootCallback?: () => void;
};

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.WelcomePage': WelcomePageProps;
  }
}

/** What a person without an account meets first. It starts the services that otherwise start with the main screen. */
export function WelcomePage({ onSetRootCallback }: WelcomePageProps) {
  const { styles } = useStyles(createStyleSheet);
  const { qualifiesForWelcome } = useOperationKivoConfig();
  useEffect(logOpeningOnce, []);
  useInitAnalytics();
  usePersistObjectCustomContexts();
  useSplashScreen();
  useRestrictNavigation();
  useRemoveNotificationsBadge();
  useBackHandler();
  useDeepAndUniversalLinks(true, () => overlayController?.dismissOverlay());
  useUpdateNotificationsIdentifier();
  useGoogleSignInConfigure(); // for the sign-in page, which comes next

  const openSignIn = () =>
    void navigateToAuthPage({
      replace: true,
      props: { onSetRootCallback, enableSkipButton: true, locationAnalytics: 'welcome-page' },
    });

  return (
    <View testID="bv.WelcomePage" style={[styles.page, !qualifiesForWelcome && styles.belowStatusBar]}>
      <PageHeightProbe />
      <RequestTrackingListener location="welcome" />
      {qualifiesForWelcome ? <SolvexaWelcome onContinue={openSignIn} /> : <WelcomeStories onContinue={openSignIn} />}
    </View>
  );
}

let isOpeningLogged = false;

function logOpeningOnce() {
  if (isOpeningLogged) return;
  isOpeningLogged = true;
  const properties = { 'welcome-page-variant': 3 };
  Analytics.logEvent(Events.setup.openWelcome, properties, ['firebase', 'amplitude'], uploadEventsAmplitude);
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    page: {
      flex: 1,
      backgroundColor: commonColor[colorScheme].surfaces.background,
      overflow: 'hidden',
    },
    belowStatusBar: { paddingTop: SCREEN_HEADER_MARGIN },
  });
