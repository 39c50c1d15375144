import type { ProviderAnswer, SignInProviders } from './social-sign-in-types';
import { showSystemAlert } from './system-alert';

/** Whom the development server knows already. */
const SAMPLE_READER = 'reader@corvane.example';

/** The development server takes an address in place of a provider's token. */
const tokenOf = (email: string) => `development:${email}`;

/**
 * Stands for the providers that a build has no keys for: a developer chooses who signs in, and anybody else is told that
 * it doesn't work.
 */
export function createDevelopmentProviders(isForDevelopers: boolean): SignInProviders {
  let facebookUser = SAMPLE_READER;

  const signIn = (provider: string): Promise<ProviderAnswer> =>
    isForDevelopers
      ? choosePerson(provider)
      : Promise.reject(new Error(`This build has no keys for signing in with ${provider}`));

  return {
    apple: { signIn: () => signIn('Apple') },
    google: {
      configure() {},
      signIn: () => signIn('Google'),
      hasUser: () => false,
      revokeAccess: async () => {},
      signOut: async () => {},
    },
    facebook: {
      async openDialog() {
        const answer = await signIn('Facebook');
        if (!answer.isCancelled) facebookUser = answer.email ?? SAMPLE_READER;
        return answer;
      },
      getToken: async () => (isForDevelopers ? tokenOf(facebookUser) : undefined),
      signOut: () => void (facebookUser = SAMPLE_READER),
    },
  };
}

const choosePerson = (provider: string) =>
  new Promise<ProviderAnswer>((resolve) => {
    const choose = (email: string) => resolve({ isCancelled: false, token: tokenOf(email), email });
    showSystemAlert({
      title: 'Who signs in?',
      message: `This developer build has no keys for ${provider}.`,
      buttons: [
        { text: 'Sample reader', onPress: () => choose(SAMPLE_READER) },
        { text: 'New account', onPress: () => choose(`new-${Date.now()}@corvane.example`) },
        { text: 'Cancel', style: 'cancel', onPress: () => resolve({ isCancelled: true }) },
      ],
    });
  });
