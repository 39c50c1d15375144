import { createApiClient } from './api-client';
import { AuthError } from './api-errors';

type Call = { path: string; token: string | null };

/** A server that accepts only `validToken`; replies arrive in a later turn, as over a network. */
function serve(validToken: string) {
  const calls: Call[] = [];
  globalThis.fetch = async (url, init) => {
    const token = new Headers(init?.headers).get('Authorization');
    calls.push({ path: String(url).replace('https://api.example/v1', ''), token });
    await new Promise((resolve) => setTimeout(resolve, 1));
    return token === `Bearer ${validToken}` ? reply(200, { ok: true }) : reply(401, { detail: 'Token expired' });
  };
  return calls;
}

const soon = () => new Promise((resolve) => setTimeout(resolve, 20));

const reply = (status: number, body: object) =>
  ({ status, headers: new Headers(), text: async () => JSON.stringify(body) }) as Response;

const paths = ['/a', 'b', '/c'];

test('three requests that meet an expired token share one refresh and are each sent once more', async () => {
  const calls = serve('new');
  const onTokenRefresh = jest.fn(async () => {
    await soon();
    return 'new';
  });
  const client = createApiClient({ baseURL: 'https://api.example/v1/', authToken: 'old', onTokenRefresh });

  const replies = await Promise.all(paths.map((path) => client.get(path)));

  expect(replies.map(({ data }) => data)).toEqual([{ ok: true }, { ok: true }, { ok: true }]);
  expect(onTokenRefresh).toHaveBeenCalledTimes(1);
  expect(calls.map(({ token }) => token)).toEqual([...Array(3).fill('Bearer old'), ...Array(3).fill('Bearer new')]);
  expect(calls.map(({ path }) => path)).toEqual(['/a', '/b', '/c', '/a', '/b', '/c']);
});

test('a failed refresh fails every waiting request and reports each', async () => {
  const calls = serve('new');
  const onAuthError = jest.fn();
  const onTokenRefresh = jest.fn(async () => {
    await soon();
    throw new Error('refresh token refused');
  });
  const client = createApiClient({ baseURL: 'https://api.example/v1', authToken: 'old', onTokenRefresh, onAuthError });

  const failures = await Promise.all(paths.map((path) => client.get(path).catch((error: unknown) => error)));

  for (const failure of failures) {
    expect(failure).toBeInstanceOf(AuthError);
    expect(failure).toMatchObject({ message: 'Token refresh failed', status: 401 });
  }
  expect(onAuthError).toHaveBeenCalledTimes(3);
  expect(calls).toHaveLength(3);

  // The controller is idle again: a later 401 starts a refresh of its own.
  await client.get('/d').catch(() => undefined);
  expect(onTokenRefresh).toHaveBeenCalledTimes(2);
});

test('a token refused again after its refresh is not refreshed twice', async () => {
  serve('another');
  const onTokenRefresh = jest.fn(async () => 'new');
  const client = createApiClient({ baseURL: 'https://api.example/v1', authToken: 'old', onTokenRefresh });

  await expect(client.get('/a')).rejects.toMatchObject({ name: 'AuthError', message: 'Token expired', status: 401 });
  expect(onTokenRefresh).toHaveBeenCalledTimes(1);
});

test.each([
  [401, false, 1],
  [403, false, 1],
  [403, true, 0],
  [500, false, 0],
])(
  'a reply of %d to a client that can refresh its token (%s) is reported %d times',
  async (status, canRefresh, times) => {
    globalThis.fetch = async () => reply(status, { detail: 'No' });
    const onTokenRefresh = jest.fn(async () => 'new');
    const onAuthError = jest.fn();
    const client = createApiClient({
      baseURL: 'https://api.example/v1',
      onAuthError,
      ...(canRefresh && { onTokenRefresh }),
    });

    await expect(client.get('/a')).rejects.toMatchObject({ message: 'No', status });
    expect(onAuthError).toHaveBeenCalledTimes(times);
    expect(onTokenRefresh).not.toHaveBeenCalled();
  },
);
