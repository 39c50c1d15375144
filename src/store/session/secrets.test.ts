import { CURRENT_USER, fakeServer, READER, TOKENS } from '@/testing/fake-server';
import { files, startApp, until } from '@/testing/start-app';

const TOKEN = 'SECRET-access';
const REFRESH_TOKEN = 'SECRET-refresh';
const PASSWORD = 'SECRET-password';
const CODE = 'SECRET-code';
const RESET_TOKEN = 'SECRET-reset';

test('tokens, codes and passwords reach only the server, the token store and the secure store', async () => {
  const written: string[] = [];
  for (const method of ['log', 'info', 'warn', 'error', 'debug'] as const) {
    jest.spyOn(console, method).mockImplementation((...values) => void written.push(JSON.stringify(values)));
  }
  const tokens = { ...TOKENS, access_token: TOKEN, refresh_token: REFRESH_TOKEN };
  fakeServer({
    ...READER,
    'GET /v1/current/': () => ({ body: { ...CURRENT_USER, chosen_character: { id: 'wrong' } } }),
    'GET /v1/story/': () => ({ status: 401 }),
    'GET /v1/gauth/': () => ({ body: { oauth_token: tokens, is_new: 'wrong' } }),
    'POST /o/token': () => ({ body: tokens }),
    'POST /o/token/': () => ({ body: { ...tokens, scope: 1 } }),
  });
  const { store, session, client, profile, save } = await startApp();
  const signIn = jest.requireActual<typeof import('@/api/sign-in-calls')>('@/api/sign-in-calls');
  const { getServiceCalls } = jest.requireActual('@corvane/platform/service-calls');

  const user = jest.requireActual<typeof import('@/api/user-calls')>('@/api/user-calls');
  const core = jest.requireActual<typeof import('@corvane/core-components/client/sign-in-calls')>(
    '@corvane/core-components/client/sign-in-calls',
  );

  const credentials = { email: 'ada@corvane.example', password: PASSWORD };
  const login = { token: TOKEN, refreshToken: REFRESH_TOKEN };
  await store.dispatch(session.login({ ...login, credentials }));
  store.dispatch(session.loginNewUser(login));
  await until(() => profile().isCurrentProfileInfoFetched);
  const failures = await Promise.allSettled([
    signIn.login(credentials.email, PASSWORD),
    signIn.gAuth(TOKEN),
    signIn.signUp(credentials.email, PASSWORD),
    signIn.loginOtpAuth({ email: credentials.email, token: TOKEN }),
    client.getRequest('/story/'),
    core.verifyEmailCode({ config: { apiBaseURL: 'https://api.example' }, email: credentials.email, code: CODE }),
    user.getUserTokenValidation('7', RESET_TOKEN),
    user.updateUserPassword('7', RESET_TOKEN, PASSWORD),
  ]);
  expect(failures.map(({ status }) => status)).toEqual(Array(8).fill('rejected'));
  await save();
  // The home-screen widget asks the server itself, so its record holds the token.
  const calls = getServiceCalls().filter(({ service }: { service: string }) => service !== 'shared-preferences');
  written.push(JSON.stringify([...files]), JSON.stringify(calls), JSON.stringify(failures));
  const stored = Object.entries(localStorage).filter(([key]) => !key.startsWith('corvane.tokens:'));
  written.push(JSON.stringify(stored));

  store.dispatch(session.logout());
  written.push(JSON.stringify(Object.entries(localStorage)));
  expect(getServiceCalls('crash-reports').length).toBeGreaterThan(0);
  expect(written.filter((text) => text.includes('SECRET'))).toEqual([]);
});
