import { Platform } from 'react-native';

import { API_ENDPOINT, API_ENDPOINT_TOKEN, APP_VERSION } from '@/foundation/build/environment';

import type { ApiRequestResult, HttpRequest } from './request-types';
import { SESSION_ENDED, watchSession } from './session-number';
import { getAuthToken, getAuthTokenMock } from './token-storage';
import { type Fetch, joinAddress, transfer } from './transfer';

export function initializeClient(library: Fetch) {
  const defaultHeaders: Record<string, string> = {
    Authorization: `Bearer ${getAuthTokenMock() ?? getAuthToken() ?? API_ENDPOINT_TOKEN()}`,
    // Browsers refuse to set this header.
    ...(Platform.OS !== 'web' && { 'User-Agent': `${Platform.OS}/${APP_VERSION}` }),
  };

  /** Sends once. Whatever goes wrong, it rejects with an ApiRequestError. */
  async function send(request: HttpRequest): Promise<ApiRequestResult> {
    const isSameSession = watchSession();
    const reply = await transfer(library, {
      method: request.method,
      address: joinAddress(request.baseURL ?? API_ENDPOINT(), request.path),
      headers: { ...defaultHeaders, ...request.headers },
      body: request.data,
    });
    if (!isSameSession()) throw SESSION_ENDED;
    if (reply.status === null || reply.status < 200 || reply.status > 299) throw reply;
    const fields: Record<string, unknown> = { ...Object(reply.data) };
    return { ...fields, responseStatus: reply.status };
  }

  return {
    send,
    setAuthorization(token: string) {
      defaultHeaders.Authorization = `Bearer ${token}`;
    },
  };
}

let client: ReturnType<typeof initializeClient> | undefined;

export const getClient = () => (client ??= initializeClient((address, init) => fetch(address, init)));
