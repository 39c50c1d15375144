import type { SocialAuthReply } from '@corvane/contract/sign-in';
import { AUTH_STRINGS } from '@corvane/core-components/strings/auth-strings';
import { dismissKeyboard } from '@corvane/platform/keyboard';
import type { ProviderAnswer } from '@corvane/platform/social-sign-in-types';
import { showSystemAlert } from '@corvane/platform/system-alert';
import { useEffect, useRef } from 'react';

import { appleAuth, fbAuth, gAuth } from '@/api/sign-in-calls';
import { getCurrentProfileInfo } from '@/api/user-calls';
import { ensureGoogleSignInConfigured } from '@/foundation/device/google-sign-in-setup';
import { signInProviders } from '@/foundation/device/social-sign-in';
import { Analytics, Events, setUserIdAmplitude } from '@/foundation/reports/analytics';
import { navigateToAlertPage } from '@/navigation/navigation';
import { SIGN_IN_MESSAGES } from '@/texts/pages/sign-in';
import { useClosePage } from '@/ui/use-close-page';

import type { AcceptedSignIn } from './finish-auth';
import { reportSignIn } from './report-sign-in';

export type SocialProviderName = 'Apple' | 'Google' | 'Facebook';

type FacebookDialogResult = { isCancelled: boolean };

/** Signs in with the account of a provider. Each flow ends in `onSuccess` or `onError`. */
export function useSocialAuth(
  finishAuth: (signIn: AcceptedSignIn) => void,
  onStart?: (provider: SocialProviderName) => void,
  onSuccess?: () => void,
  onError?: () => void,
) {
  const isWanted = useIsWanted();

  function finish({ oauth_token, is_new }: SocialAuthReply) {
    onSuccess?.();
    finishAuth({ authenticateResponse: oauth_token, existingUser: !is_new });
  }

  function fail(type: string, step?: string) {
    onError?.();
    if (isWanted()) showSystemAlert({ title: AUTH_STRINGS.SOCIAL_AUTH_ERROR_MESSAGE });
    Analytics.logEvent(Events.stability.failedLogin, { type, ...(step && { step }) }, ['amplitude']);
  }

  async function signInWith({ name, ask, authenticate, report }: Provider) {
    onStart?.(name);
    try {
      const answer = await ask();
      if (answer.isCancelled) {
        onError?.();
        if (isWanted()) showSystemAlert({ title: AUTH_STRINGS.SOCIAL_AUTH_CANCEL_MESSAGE });
        return;
      }
      const reply = await authenticate(tokenOf(answer.token));
      if (!isWanted()) return onError?.();
      report(answer.email, reply.is_new);
      finish(reply);
    } catch {
      fail(name.toLowerCase());
    }
  }

  /** Carries on from the provider's own dialog. */
  async function onFbLogin(dialog: FacebookDialogResult | Promise<FacebookDialogResult>) {
    onStart?.('Facebook');
    let step = 'LoginManager.logInWithPermissions';
    try {
      const { isCancelled } = await dialog;
      if (isCancelled) {
        dismissKeyboard();
        onError?.();
        showAlert(canceled);
        return;
      }
      step = 'AccessToken.getCurrentAccessToken';
      const accessToken = tokenOf(await signInProviders.facebook.getToken());
      step = 'AuthService.fbAuth';
      const reply = await fbAuth(accessToken);
      step = 'ProfileService.getCurrentProfileInfo';
      const token = reply.token ?? reply.oauth_token.access_token;
      const { email } = await getCurrentProfileInfo({ token, includeNotifications: true });
      if (!isWanted()) return onError?.();
      if (email) setUserIdAmplitude(email);
      reportSignIn({ method: 'facebook', isNew: reply.is_new });
      if (email) return finish(reply);
      onError?.();
      showAlert(missingEmail);
    } catch {
      fail('facebook', step);
    }
  }

  return { onAppleSignIn: () => signInWith(APPLE), onGoogleLogin: () => signInWith(GOOGLE), onFbLogin };
}

/** A page that was closed or covered while it waited must not pull anybody out of what they do by now. */
function useIsWanted() {
  const { isOnTop } = useClosePage();
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => void (isMounted.current = false);
  }, []);
  return () => isMounted.current && isOnTop();
}

type Provider = {
  name: SocialProviderName;
  ask: () => Promise<ProviderAnswer>;
  authenticate: (token: string) => Promise<SocialAuthReply>;
  report: (email: string | undefined, isNew: boolean) => void;
};

const APPLE: Provider = {
  name: 'Apple',
  ask: () => signInProviders.apple.signIn(),
  authenticate: appleAuth,
  // Apple tells the address when it meets the app for the first time, and the reports go by that.
  report(email) {
    if (email) setUserIdAmplitude(email);
    reportSignIn({ method: 'apple', email, isNew: email !== undefined });
  },
};

const GOOGLE: Provider = {
  name: 'Google',
  ask() {
    ensureGoogleSignInConfigured();
    return signInProviders.google.signIn();
  },
  authenticate: (token) => gAuth(token),
  report(email, isNew) {
    setUserIdAmplitude(email ?? null);
    reportSignIn({ method: 'google', isNew });
  },
};

function tokenOf(token: string | undefined) {
  if (!token) throw new Error('The provider gave no token');
  return token;
}

const { canceled, missingEmail, button } = SIGN_IN_MESSAGES.facebook;

const showAlert = (message: { title: string; description: string }) =>
  void navigateToAlertPage({ props: { ...message, actionButtonText: button } });
