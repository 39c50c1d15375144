import { recordServiceCall } from './service-calls';

type GoogleOptions = { webClientId: string };

/** Stand-in: no provider's library is part of the builds yet, so what the app asks of them is recorded. */
export const googleSignIn = {
  configure: (options: GoogleOptions) => recordServiceCall('google-sign-in', 'configure', options),
  /** Whether an account of the provider is signed in on this device. */
  hasUser: () => false,
  revokeAccess: async () => recordServiceCall('google-sign-in', 'revokeAccess'),
  signOut: async () => recordServiceCall('google-sign-in', 'signOut'),
};

export const facebookSignIn = {
  signOut: () => recordServiceCall('facebook-sign-in', 'signOut'),
};
