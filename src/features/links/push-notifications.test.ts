import { handIn } from '@corvane/platform/handed-in';
import { clearServiceCalls, getServiceCalls } from '@corvane/platform/service-calls';
import { act, cleanup, renderHook } from '@testing-library/react';

import { navigateToPageByName } from '@/navigation/page-navigation';
import { fakeServer } from '@/testing/fake-server';

import { usePushNotifications } from './use-push-notifications';

jest.mock('@/navigation/page-navigation', () => ({ navigateToPageByName: jest.fn(async () => {}) }));

const MULTICAST = 'POST /v1/notification/multicast/click/';
const CLICK_77 = 'POST /v1/notification/77/click/';
const getPages = () => jest.mocked(navigateToPageByName).mock.calls.map(([{ name }]) => name);
const getEvents = () => getServiceCalls('product-analytics').map(({ values: [, properties] }) => Object(properties));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  clearServiceCalls();
  globalThis.launchedByTest = undefined;
});
afterEach(cleanup);

let lastId = 0;
const tap = (data: unknown, id = `tap-${(lastId += 1)}`) => act(() => handIn({ notification: { id, data } }));

test.each<[string, unknown, string[], string[]]>([
  ['a story', { destination_path: '/story/12', notification_id: '77' }, ['bv.StoryPage'], [CLICK_77]],
  ['numbers', { destination_path: '/story/12', notification_id: 77, id: 5 }, ['bv.StoryPage'], [CLICK_77]],
  [
    'a group',
    { destination_path: '/path/7', notification_id: '77', multicast_group_id: 'b' },
    ['bv.PathPage'],
    [MULTICAST],
  ],
  ['only a screen', { destination_path: '/nowhere', screen: 'home', notification_id: '77' }, [], [CLICK_77]],
  ['no digits', { destination_path: '/story/12', notification_id: 'new' }, ['bv.StoryPage'], []],
  ['nothing that the app knows', { destination_path: '/nowhere', notification_id: '77' }, [], []],
  ['a path that is none', { destination_path: 12, notification_id: '77' }, [], []],
  ['no data', null, [], []],
])('a tapped notification with %s opens and reports what it names', async (_, data, pages, requests) => {
  const server = fakeServer({});
  renderHook(usePushNotifications);
  tap(data);
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(getPages()).toEqual(pages);
  expect(server.requests.map(({ name }) => name)).toEqual(requests);
  for (const { address } of server.requests) expect(address.search).toBe('?push_notification');
  expect(getEvents()).toHaveLength(pages.length || requests.length);
});

test('analytics learn the content’s address, and which texts are missing', () => {
  fakeServer({});
  renderHook(usePushNotifications);
  tap({ screen: 'profile_screen', id: '5' });
  tap({ screen: 'profile_screen', id: 'me', type: 'daily', content_type: 'story' });
  const texts = { title: 'none', body: 'none', ios_subtitle: 'none' };
  expect(getEvents()).toEqual([
    { type: 'no-type', contentType: 'no-content-type', url: 'https://brenvik.example/u/5/', ...texts },
    { type: 'daily', contentType: 'story', ...texts },
  ]);
});

test('the notification that has started the app opens once, though a second main screen comes and the tap is told again', async () => {
  fakeServer({});
  const notification = { id: 'launch', data: { destination_path: '/story/12' } };
  globalThis.launchedByTest = { notification };
  for (let mount = 0; mount < 2; mount += 1) {
    const { unmount } = renderHook(usePushNotifications);
    await act(() => jest.advanceTimersByTimeAsync(100));
    tap(notification.data, 'launch');
    unmount();
  }
  expect(getPages()).toEqual(['bv.StoryPage']);
});
