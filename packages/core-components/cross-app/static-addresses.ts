import { getDevelopmentServerAddress } from '@corvane/platform/development-server';

const server = process.env.EXPO_PUBLIC_SERVER_ADDRESS || getDevelopmentServerAddress();

/** Where pictures and films are that come with no story: this app's own, and the sister apps'. Without a closing slash. */
export const STATIC_ADDRESS = process.env.EXPO_PUBLIC_STATIC_ADDRESS || `${server}/static`;
export const SISTER_STATIC_ADDRESS = process.env.EXPO_PUBLIC_SISTER_STATIC_ADDRESS || `${server}/static`;
