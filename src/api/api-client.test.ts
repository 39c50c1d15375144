import { createApiClient } from '@corvane/core-components';
import { clearServiceCalls, getServiceCalls } from '@corvane/platform/service-calls';
import { Platform } from 'react-native';

import { APP_VERSION } from '@/foundation/build/environment';
import { createStory } from '@/testing/stories';

import { getRequest } from './api-client';
import { API_CONTROLLER } from './api-controller';
import { initializeClient } from './http-client';
import { resolveShortenedLink } from './link-calls';
import { gAuth, login, loginOtpAuth, refreshAuthToken } from './sign-in-calls';
import { getFollowing } from './social-calls';
import { getHome, getStory, searchStories, setChapterSlideAsCompleted } from './story-calls';

const server = 'http://127.0.0.1:4000';
const tokens = { access_token: 'a', refresh_token: 'r', expires_in: 1, scope: '', token_type: 'Bearer' };

function answer(status: number, body: unknown) {
  const fetch = jest.fn(async (_address: string, _init: RequestInit) => ({
    status,
    headers: new Headers(),
    text: async () => (typeof body === 'string' ? body : JSON.stringify(body)),
  }));
  globalThis.fetch = fetch as unknown as typeof globalThis.fetch;
  return {
    address: () => fetch.mock.calls[0][0].replace(server, ''),
    headers: () => fetch.mock.lastCall?.[1].headers as Record<string, string>,
    body: () => fetch.mock.calls[0][1].body,
  };
}

test.each<[string, () => Promise<unknown>, string]>([
  ['a query keeps to its base', () => refreshAuthToken({ refreshToken: 'a&b+c' }), 'refresh_token=a%26b%2Bc'],
  ['a social token is one value', () => gAuth('x&y=z', 'block 1'), '/v1/gauth/?id_token=x%26y%3Dz&onboarding&version='],
  ['an e-mail is encoded', () => loginOtpAuth({ email: 'a+b@c.example' }), '/v1/otp_auth/?email=a%2Bb%40c.example'],
  ['but only once', () => loginOtpAuth({ email: 'a%40c.example' }), '/v1/otp_auth/?email=a%40c.example'],
  ['a search keeps its words', () => searchStories({ query: 'war & peace' }), '?q=war%20%26%20peace&limit=10&offset=0'],
  [
    'a next page stays on the own server',
    () => getHome('https://evil.example/v1/home/?offset=9'),
    '/v1/home/?offset=9',
  ],
  [
    'also that of a list of users',
    () => getFollowing(3, 'https://evil.example/v1/user/3/following/?offset=9', 'name'),
    '/v1/user/3/following/?offset=9',
  ],
])('addresses: %s', async (_rule, call, expected) => {
  const request = answer(200, { ...tokens, sections: [], objects: [], meta: {}, oauth_token: tokens, is_new: false });
  await call();
  expect(request.address()).toContain(expected);
  expect(request.address()).toMatch(/^\/(v1\/|o\/token\?)/);
});

test('a password sign-in goes out without the token that is stored', async () => {
  const request = answer(200, tokens);
  API_CONTROLLER.setAuthToken('stored');
  await login('a+b@c.example', 'p&w');
  expect(request.address()).toBe('/o/token/');
  expect(Object.keys(request.headers())).toEqual(['Content-Type']);
  expect(request.body()).toContain('username=a%2Bb%40c.example&password=p%26w&grant_type=password&client_id=');
});

test('the outside service for short links sees no token', async () => {
  const request = answer(200, { url: 'https://corvane.example/story/14' });
  API_CONTROLLER.setAuthToken('stored');
  await expect(resolveShortenedLink('https://go.example/x')).resolves.toMatchObject({
    url: 'https://corvane.example/story/14',
  });
  expect(request.address()).toBe('/services/api/v1/short_links/resolve');
  expect(Object.keys(request.headers())).toEqual(['Content-Type']);
});

test('after a sign-out the anonymous token takes its place, and listeners hear of it', async () => {
  const listener = jest.fn();
  const remove = API_CONTROLLER.subscribeAuthToken(listener);
  const request = answer(200, ['x', 'y']);
  API_CONTROLLER.deleteAuthToken();
  remove();
  await expect(getRequest('/list/')).resolves.toEqual({ 0: 'x', 1: 'y', responseStatus: 200 });
  expect(request.headers().Authorization).toBe('Bearer developmentAnonymousToken00001');
  expect(listener.mock.calls).toEqual([[null]]);
});

test.each(['ios', 'android'] as const)('on %s, both clients name the system', async (system) => {
  const platform = jest.replaceProperty(Platform, 'OS', system);
  const request = answer(200, {});
  await initializeClient(fetch).send({ method: 'GET', path: '/x/' });
  expect(request.headers()['User-Agent']).toBe(`${system}/${APP_VERSION}`);
  await createApiClient({ baseURL: server, appVersion: '2.1' })
    .get('/x/')
    .catch(() => {});
  expect(new Headers(request.headers()).get('User-Agent')).toBe(`${system}/2.1`);
  platform.restore();
});

test('a value that is not given leaves its key out of the body', async () => {
  const request = answer(200, {});
  await setChapterSlideAsCompleted({ chapterId: 4, slideIndex: 2, pathId: 0 });
  expect(request.body()).toBe('{"slide":2}');
});

test('every failure comes as status and data, without the request', async () => {
  answer(400, { error: 'User already exists' });
  await expect(getRequest('/x/')).rejects.toEqual({ status: 400, data: { error: 'User already exists' } });
  globalThis.fetch = async () => {
    throw new TypeError('Failed to fetch');
  };
  await expect(getRequest('/x/')).rejects.toEqual({ status: null, data: 'Failed to fetch' });
  answer(200, { sections: 'none' });
  await expect(getHome()).rejects.toEqual({ status: 200, data: 'sections expected array, got string' });
});

test('a whole web page in place of a reply is cut short', async () => {
  const page = '<p>Please sign in to the café’s network.</p>'.repeat(70_000);
  answer(502, page);
  await expect(getRequest('/x/')).rejects.toEqual({ status: 502, data: page.slice(0, 1000) });
});

test('ten thousand unreadable entries are left out, and reported once', async () => {
  const { my_progress, ...story } = createStory(3, { finished: [1] });
  const unreadable = Object.fromEntries(Array.from({ length: 10_000 }, (_, index) => [index + 2, { completed: '?' }]));
  answer(200, {
    story: { ...story, my_progress: { ...my_progress, chapters: { ...my_progress?.chapters, ...unreadable } } },
  });
  clearServiceCalls();
  const reply = await getStory(3);
  expect(Object.keys(reply.story.my_progress?.chapters ?? {})).toEqual(['1']);
  expect(getServiceCalls('crash-reports').filter(({ operation }) => operation === 'report')).toHaveLength(1);
});

test('a request without an answer ends after 30 seconds', async () => {
  jest.useFakeTimers();
  globalThis.fetch = (_address, init) =>
    new Promise((_resolve, reject) => init?.signal?.addEventListener('abort', () => reject(new Error('aborted'))));
  const request = getRequest('/x/').catch((error: unknown) => error);
  await jest.advanceTimersByTimeAsync(30000);
  jest.useRealTimers();
  expect(await request).toEqual({ status: null, data: 'no reply within 30000 ms' });
});
