import { renderHook } from '@testing-library/react';

import { CURRENT_USER, fakeServer, READER, TOKENS } from '@/testing/fake-server';
import { files, startApp, until } from '@/testing/start-app';

const TOKEN = 'SECRET-access';
const REFRESH_TOKEN = 'SECRET-refresh';
const PASSWORD = 'SECRET-password';
const CODE = 'SECRET-code';
const RESET_TOKEN = 'SECRET-reset';

jest.mock('@corvane/platform/digest', () => ({
  createDigest: async (text: string) =>
    jest.requireActual<typeof import('node:crypto')>('node:crypto').createHash('sha256').update(text).digest('hex'),
}));

/** By themselves, and within others that don't sign in. */
const LINKS = [
  `https://links.corvane.example/?email=ada%40corvane.example&token=${TOKEN}`,
  `https://corvane.example/otp_auth?email=ada%40corvane.example&token=${TOKEN}`,
  `https://corvane.example/reset/7/${RESET_TOKEN}/`,
].flatMap((link) => [
  link,
  `https://corvane.example/about?next=${encodeURIComponent(link)}&utm=mail`,
  `https://open.corvane.example/?link=${encodeURIComponent(encodeURIComponent(link))}`,
  `https://corvane.example/story/12/${encodeURIComponent(link)}`,
  `https://news.example/out/${link}`,
]);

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
  const { store, session, client, profile, save } = await startApp({ navigate: async () => {} });
  const signIn = jest.requireActual<typeof import('@/api/sign-in-calls')>('@/api/sign-in-calls');
  const { getServiceCalls } = jest.requireActual('@corvane/platform/service-calls');

  const { useHandleDeepAndUniversalLinks } = jest.requireActual('@/features/links/use-handle-deep-and-universal-links');
  const { handleShortenedDynalink } = renderHook(() => useHandleDeepAndUniversalLinks({})).result.current;
  const { rememberTriedSignInLink } = jest.requireActual('@/features/links/sign-in-link');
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
  await rememberTriedSignInLink({ email: credentials.email, token: TOKEN });
  for (const link of LINKS) await handleShortenedDynalink(link);
  const openings = () => getServiceCalls('product-analytics').filter(isLinkOpening);
  await until(() => openings().length === LINKS.length);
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

const isLinkOpening = ({ values }: { values: unknown[] }) => values[0] === 'App Open From Link';
