import { openSecretKeyValueStore } from '@corvane/platform/secret-key-value-store';

import { storage } from '@/foundation/storage/storage';

const AUTH_TOKEN = 'auth_token';
const REFRESH_TOKEN = 'refresh_auth_token';
const AUTH_TOKEN_MOCK = 'auth_token_mock';
const TOKEN_KEYS = [AUTH_TOKEN, REFRESH_TOKEN, AUTH_TOKEN_MOCK];

const tokens = openSecretKeyValueStore('tokens');

// Earlier versions kept them in the clear, beside the settings.
for (const key of TOKEN_KEYS) {
  const token = storage.getString(key);
  if (token === undefined) continue;
  tokens.set(key, token);
  storage.remove(key);
}

export const getAuthToken = () => tokens.getString(AUTH_TOKEN);
export const setAuthToken = (token: string) => tokens.set(AUTH_TOKEN, token);
export const deleteAuthToken = () => tokens.remove(AUTH_TOKEN);

export const getRefreshToken = () => tokens.getString(REFRESH_TOKEN);
export const setRefreshToken = (token: string) => tokens.set(REFRESH_TOKEN, token);
export const deleteRefreshToken = () => tokens.remove(REFRESH_TOKEN);

/** A developer's token, used in place of the user's from the next start on. An empty one means none. */
export const getAuthTokenMock = () => tokens.getString(AUTH_TOKEN_MOCK) || undefined;
export const setAuthTokenMock = (token: string) => tokens.set(AUTH_TOKEN_MOCK, token);

export const clearStorageOnLogout = () => tokens.remove(AUTH_TOKEN_MOCK);

/** For the developer menu, whose "remove all keys" means these too. */
export const clearTokenStorage = () => tokens.clearAll();
