import { API_ENDPOINT_TOKEN } from '@/foundation/build/environment';

import { getClient } from './http-client';
import * as tokenStorage from './token-storage';

type AuthTokenListener = (token: string | null) => void;

const listeners = new Set<AuthTokenListener>();

/** The one place that writes the user's tokens: storage, client and listeners stay in step. */
export const API_CONTROLLER = {
  setAuthToken(token: string) {
    tokenStorage.setAuthToken(token);
    getClient().setAuthorization(token);
    listeners.forEach((listener) => listener(token));
  },
  getAuthToken: tokenStorage.getAuthToken,
  deleteAuthToken() {
    tokenStorage.deleteAuthToken();
    getClient().setAuthorization(API_ENDPOINT_TOKEN());
    listeners.forEach((listener) => listener(null));
  },
  subscribeAuthToken(listener: AuthTokenListener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  setRefreshToken: tokenStorage.setRefreshToken,
  getRefreshToken: tokenStorage.getRefreshToken,
  deleteRefreshToken: tokenStorage.deleteRefreshToken,
};
