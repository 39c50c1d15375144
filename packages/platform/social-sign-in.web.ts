import type { ProviderKeys, SignInProviders } from './social-sign-in-types';

/** None of the libraries runs in a browser. */
export const connectProviders = (_keys: ProviderKeys): Partial<SignInProviders> => ({});
