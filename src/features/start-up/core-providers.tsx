import { APPS, CoreProvider } from '@corvane/core-components';
import { type ReactNode, useEffect, useMemo, useState } from 'react';

import { API_CONTROLLER } from '@/api/api-controller';
import { triggerRefresh } from '@/api/token-refresh';
import { API_ENDPOINT, APP_VERSION } from '@/foundation/build/environment';
import { ROOT_CONTROLLER } from '@/navigation/root-controller';
import { logout } from '@/store/session/session-thunks';
import { store } from '@/store/store';

const APP_NAME = 'Corvane';

/** Gives the design system what it must know of the app; the record changes only with the token. */
export function CoreProviders({ children }: { children: ReactNode }) {
  const [authToken, setAuthToken] = useState(() => API_CONTROLLER.getAuthToken());
  useEffect(() => API_CONTROLLER.subscribeAuthToken((token) => setAuthToken(token ?? undefined)), []);

  const config = useMemo(
    () => ({
      defaultTheme: 'default' as const,
      colorMode: 'light' as const,
      apiBaseURL: API_ENDPOINT(),
      appVersion: APP_VERSION,
      appName: APP_NAME,
      appCode: APPS.CORVANE,
      authToken,
      onTokenRefresh: triggerRefresh,
      onAuthError: leaveAfterAuthError,
      settings: { appName: APP_NAME, appVersion: APP_VERSION },
    }),
    [authToken],
  );
  return <CoreProvider config={config}>{children}</CoreProvider>;
}

/** A failed change of the root leaves the user signed in, on the current page. */
function leaveAfterAuthError() {
  if (!store.getState().profile.loggedIn) return;
  ROOT_CONTROLLER.setRoot({ type: 'welcome-page', params: { props: { waitForRemoteConfig: true } } }).then(
    () => void store.dispatch(logout()),
    () => {},
  );
}
