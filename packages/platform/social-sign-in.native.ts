import { GoogleSignin, statusCodes } from '@react-native-google-signin/google-signin';
import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication';
import { AccessToken, LoginManager, Settings } from 'react-native-fbsdk-next';

import type { ProviderAnswer, ProviderKeys, SignInProviders } from './social-sign-in-types';

const FACEBOOK_PERMISSIONS = ['public_profile', 'email', 'user_friends'];

/** The providers that this build can ask. Each library is loaded at its first call. */
export const connectProviders = ({ apple, google, facebook }: ProviderKeys): Partial<SignInProviders> => ({
  ...(apple && { apple: connectApple() }),
  ...(google && { google: connectGoogle(google) }),
  ...(facebook && { facebook: connectFacebook() }),
});

const connectApple = (): SignInProviders['apple'] => ({
  signIn: () =>
    orCancelled('ERR_REQUEST_CANCELED', async () => {
      const requestedScopes = [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME];
      const { identityToken, email } = await signInAsync({ requestedScopes });
      return { isCancelled: false, token: identityToken ?? undefined, email: email ?? undefined };
    }),
});

const connectGoogle = (keys: NonNullable<ProviderKeys['google']>): SignInProviders['google'] => ({
  configure: () => GoogleSignin.configure(keys),
  signIn: () =>
    orCancelled(statusCodes.SIGN_IN_CANCELLED, async () => {
      await GoogleSignin.hasPlayServices();
      const { type, data } = await GoogleSignin.signIn();
      if (type === 'cancelled') return { isCancelled: true };
      return { isCancelled: false, token: data.idToken ?? undefined, email: data.user.email };
    }),
  hasUser: () => GoogleSignin.hasPreviousSignIn(),
  revokeAccess: () => GoogleSignin.revokeAccess(),
  signOut: () => GoogleSignin.signOut(),
});

function connectFacebook(): SignInProviders['facebook'] {
  let isReady = false;
  /** The library starts only when it is told to, so that it reports nothing before. */
  function prepare() {
    if (!isReady) Settings.initializeSDK();
    isReady = true;
  }
  return {
    async openDialog() {
      prepare();
      return LoginManager.logInWithPermissions(FACEBOOK_PERMISSIONS);
    },
    async getToken() {
      prepare();
      return (await AccessToken.getCurrentAccessToken())?.accessToken;
    },
    signOut() {
      prepare();
      LoginManager.logOut();
    },
  };
}

async function orCancelled(code: string, ask: () => Promise<ProviderAnswer>): Promise<ProviderAnswer> {
  try {
    return await ask();
  } catch (error) {
    if (Object(error).code === code) return { isCancelled: true };
    throw error;
  }
}
