import type { OAuthTokenReply } from '@corvane/contract/sign-in';
import { dismissKeyboard } from '@corvane/platform/keyboard';

import { watchSession } from '@/api/session-number';
import { ENVIRONMENT_CONTROLLER } from '@/foundation/build/environment';
import { NSI_NOTIFICATIONS_CONTROLLER, resetNSIObject } from '@/foundation/storage/nsi-object';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storage';
import { getUrlQueryParams } from '@/foundation/texts/url-query';
import { navigateToPageAsRoot, navigateToUserPage } from '@/navigation/navigation';
import { clearOnboardingMMKV } from '@/store/onboarding/stored-funnel';
import { normalizeAuthenticate } from '@/store/profile/profile-normalisers';
import { selectLoggedState } from '@/store/profile/profile-selectors';
import { isDevAccount } from '@/store/session/is-dev-account';
import { login, loginNewUser, logout } from '@/store/session/session-thunks';
import { store } from '@/store/store';

const LANDING_DELAY_MS = 1500;

export type AcceptedSignIn = {
  authenticateResponse: OAuthTokenReply;
  /** Kept in the secure store. */
  credentials?: { email: string; password: string };
  existingUser: boolean;
};

export type Arrival = {
  /** For a new account, once its profile has come. */
  pushConfig: (user: { userId: number }) => void;
  /** The main screen has become the root. */
  onSetRootCallback?: () => void;
  /** Leads a new account into its onboarding. */
  onSuccessChangePage?: () => void;
};

/** Whether the session belongs to a sign-in that is still on its way to the main screen or the onboarding. */
let isArriving = nobody;

/** From an accepted sign-in until the person has landed, a further press on its page must start nothing. */
export const isSignInUnderWay = () => isArriving();

/**
 * Turns an accepted sign-in into a session, and leads to the main screen or into the onboarding. Its page may go in the
 * meantime.
 */
export function finishAuth(
  { authenticateResponse, credentials, existingUser }: AcceptedSignIn,
  { pushConfig, onSetRootCallback, onSuccessChangePage }: Arrival,
) {
  const { accessToken: token, refreshToken } = normalizeAuthenticate(authenticateResponse);
  const inviterId = findInviterId();

  function start() {
    const isSameSession = watchSession();
    isArriving = isSameSession;

    function goToRootScreen(opensInviter: boolean) {
      resetAccountlessState();
      dismissKeyboard();
      setTimeout(() => {
        if (!isSameSession()) return; // signed out meanwhile
        isArriving = nobody;
        void navigateToPageAsRoot('bv.RootPage');
        onSetRootCallback?.();
        if (opensInviter && inviterId !== undefined)
          void navigateToUserPage({ props: { fetchUserBy: 'id', userId: inviterId } });
      }, LANDING_DELAY_MS);
    }

    if (existingUser) setStorageValue('install_url', undefined);
    if (existingUser || inviterId !== undefined) {
      const onSuccess = () => goToRootScreen(existingUser);
      // The profile is stored right after this call.
      const onFetchCurrentProfileInfoSuccess = () => void setTimeout(keepServerOfStaff);
      void store.dispatch(login({ token, refreshToken, credentials, onSuccess, onFetchCurrentProfileInfoSuccess }));
      return;
    }
    store.dispatch(
      loginNewUser({
        token,
        refreshToken,
        onSuccess({ userId }) {
          isArriving = nobody;
          pushConfig({ userId });
          resetAccountlessState();
          onSuccessChangePage?.();
        },
        // The main screen offers the onboarding later.
        onFailure: () => isSameSession() && goToRootScreen(false),
      }),
    );
  }

  // Nothing of the person before may be left, nor come late.
  if (selectLoggedState(store.getState())) store.dispatch(logout(start));
  else start();
}

function nobody() {
  return false;
}

/** Or the next start would take the new session to another server. */
function keepServerOfStaff() {
  if (isDevAccount()) ENVIRONMENT_CONTROLLER.keepEnvironment();
}

/** Of the link through which the app was installed. */
function findInviterId() {
  const { u: userId = '', h: hash } = getUrlQueryParams(getStorageValue('install_url') ?? '');
  return hash && /^\d+$/.test(userId) ? Number(userId) : undefined;
}

/** What the device remembers of somebody without an account. */
function resetAccountlessState() {
  resetNSIObject();
  NSI_NOTIFICATIONS_CONTROLLER.cancelNSINotifications();
  setStorageValue('nsi_progressive_onboarding_step', undefined);
  clearOnboardingMMKV();
}
