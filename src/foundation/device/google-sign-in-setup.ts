import { googleSignIn } from '@corvane/platform/social-sign-in';
import { useLayoutEffect } from 'react';

import { APP_KEYS } from '../build/app-keys';

let isConfigured = false;

export function ensureGoogleSignInConfigured() {
  if (isConfigured) return;
  isConfigured = true;
  googleSignIn.configure({ webClientId: APP_KEYS.WEB_CLIENT_ID });
}

export const useGoogleSignInConfigure = () => useLayoutEffect(ensureGoogleSignInConfigured, []);
