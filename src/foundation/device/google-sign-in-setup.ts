import { useLayoutEffect } from 'react';

import { signInProviders } from './social-sign-in';

let isConfigured = false;

export function ensureGoogleSignInConfigured() {
  if (isConfigured) return;
  isConfigured = true;
  signInProviders.google.configure();
}

export const useGoogleSignInConfigure = () => useLayoutEffect(ensureGoogleSignInConfigured, []);
