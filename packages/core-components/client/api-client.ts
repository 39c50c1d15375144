import { Platform } from 'react-native';

import { AuthError } from './api-errors';
import { normalizeError } from './normalize-error';
import { createRetryController } from './retry-controller';
import { type ApiResponse, joinUrl, type RequestOptions, transmit, TransportError } from './transport';

const DEFAULT_TIMEOUT = 30_000;

export type ApiClientConfig = {
  baseURL: string;
  authToken?: string;
  appVersion?: string;
  /** Milliseconds; 30000 when absent or 0. */
  timeout?: number;
  defaultHeaders?: Record<string, string>;
  /** Gives a new access token after a 401; the request is then sent once more. */
  onTokenRefresh?: () => Promise<string>;
  /** Told when authentication has failed for good. */
  onAuthError?: () => void;
};

type Request = { method: string; path: string; body?: unknown; options?: RequestOptions; _retry?: boolean };

/** A JSON client whose operations fail with members of the `ApiError` family only. */
export function createApiClient(config: ApiClientConfig) {
  const { baseURL, onTokenRefresh, onAuthError } = config;
  const retryController = createRetryController();
  const defaultHeaders = createDefaultHeaders(config);
  let authToken = config.authToken;

  function headersOf({ options }: Request) {
    const headers = new Headers(defaultHeaders);
    setAll(headers, options?.headers);
    if (authToken) headers.set('Authorization', `Bearer ${authToken}`);
    return headers;
  }

  async function send(request: Request): Promise<ApiResponse> {
    try {
      return await transmit({
        url: joinUrl(baseURL, request.path, request.options?.params),
        method: request.method,
        headers: headersOf(request),
        body: request.body === undefined ? undefined : JSON.stringify(request.body),
        timeout: config.timeout || DEFAULT_TIMEOUT,
      });
    } catch (failure) {
      const status = failure instanceof TransportError ? failure.response?.status : undefined;
      if (status === 401 && onTokenRefresh && !request._retry) return refreshAndResend(request, onTokenRefresh);
      if ((status === 401 || status === 403) && !onTokenRefresh) onAuthError?.();
      throw normalizeError(failure);
    }
  }

  async function refreshAndResend(request: Request, refresh: () => Promise<string>) {
    try {
      authToken = await retryController.getRefreshTokenRequest(refresh);
    } catch {
      onAuthError?.();
      throw new AuthError('Token refresh failed', 401);
    }
    return send({ ...request, _retry: true });
  }

  return {
    get: (path: string, options?: RequestOptions) => send({ method: 'GET', path, options }),
    post: (path: string, body?: unknown, options?: RequestOptions) => send({ method: 'POST', path, body, options }),
    put: (path: string, body?: unknown, options?: RequestOptions) => send({ method: 'PUT', path, body, options }),
    patch: (path: string, body?: unknown, options?: RequestOptions) => send({ method: 'PATCH', path, body, options }),
    delete: (path: string, options?: RequestOptions) => send({ method: 'DELETE', path, options }),
    setAuthToken(token: string) {
      authToken = token;
    },
    clearAuthToken() {
      authToken = undefined;
      defaultHeaders.delete('Authorization');
    },
  };
}

export type ApiClient = ReturnType<typeof createApiClient>;

function createDefaultHeaders({ appVersion, defaultHeaders }: ApiClientConfig) {
  const headers = new Headers({ 'Content-Type': 'application/json' });
  // Browsers refuse to set this header.
  if (appVersion && Platform.OS !== 'web') headers.set('User-Agent', `${Platform.OS}/${appVersion}`);
  setAll(headers, defaultHeaders);
  return headers;
}

function setAll(headers: Headers, entries: Record<string, string> = {}) {
  for (const [name, value] of Object.entries(entries)) headers.set(name, value);
}
