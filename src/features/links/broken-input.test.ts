import { handIn } from '@corvane/platform/handed-in';
import { renderHook } from '@testing-library/react';

import { fillUpwardCalls } from '@/foundation/upward-calls';
import { navigateToPageByPath } from '@/navigation/navigate-to-page-by-path';
import { navigateToPage } from '@/navigation/page-navigation';
import { fetchInitialNotifications } from '@/store/notifications/notification-thunks';
import { store } from '@/store/store';
import { fakeServer } from '@/testing/fake-server';

import { useHandleDeepAndUniversalLinks } from './use-handle-deep-and-universal-links';
import { usePushNotifications } from './use-push-notifications';

jest.mock('@corvane/platform/digest', () => ({ createDigest: async (text: string) => text }));
jest.mock('@/navigation/page-navigation', () => {
  const navigateToPage = jest.fn(async (_request: object) => {});
  return {
    navigateToPage,
    navigateToPageByName: ({ name, params }: { name: string; params: object }) =>
      navigateToPage({ pageName: name, ...params }),
  };
});

/** The same chances in every run. */
function createChance(seed: number) {
  let state = seed;
  return (limit: number) => {
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0;
    return Math.floor((state / 2 ** 32) * limit);
  };
}

const WEB = 'https://corvane.example/';
const GOOD = [
  ['/story/12/chapter/3', '/path/7', '/u/42?open_share=1&notification_id=5', '/user/ada', '/settings', '/'],
  ['/upcomingstoryvote/12', '/upcomingstoryvote/12/result', '/modal/informative?title=a', '/multiplayer_battle'],
  ['reridiraridu://story/12', 'reridiraridu://share/7', `${WEB}share?type=profile&id=42`, `${WEB}ref?invite&u=ada`],
  [
    `${WEB}install?u=42&h=x`,
    `${WEB}otp_auth?email=a@b.example&token=123456`,
    `${WEB}reset/7/x/`,
    `${WEB}delete-account`,
  ],
  ['https://links.corvane.example/?email=a@b.example&token=123456', 'https://news.example/u/0/', `${WEB}about`],
].flat();
const PIECES = ['0', '-1', '1e9', '9'.repeat(20), 'NaN', 'null', '__proto__', '%', '%00', '%E0%A4%A', 'é', '🏛'].concat([
  '/',
  '//',
  '?',
  '&',
  '=',
  '#',
  '.',
  '..',
  ' ',
  '\n',
  '%2F',
  '?u=',
  '&h=',
  '&token=',
  '/u/',
  '/story/',
  '/path/',
]);
const OTHERS = [null, undefined, 0, -1, 1.5, Number.NaN, Infinity, true, [], {}, [['a']], '', 'x', 12];
const PUSH_FIELDS = [
  'destination_path',
  'screen',
  'id',
  'type',
  'content_type',
  'notification_id',
  'multicast_group_id',
];
const ROW_FIELDS = [
  'title',
  'body',
  'avatar_url',
  'destination_path',
  'resource_id',
  'was_clicked',
  'open_share_modal',
];

test('of ten thousand broken links and notifications none throws, and none opens a page without a usable id', async () => {
  jest.useFakeTimers();
  jest.spyOn(window, 'open').mockReturnValue(null);
  fillUpwardCalls({ navigate: async () => {} });
  const chance = createChance(23);
  const pick = <Item>(items: readonly Item[]) => items[chance(items.length)];
  function createLink() {
    let link = pick(GOOD);
    for (let changes = chance(4); changes > 0; changes -= 1) {
      const at = chance(link.length + 1);
      link = link.slice(0, at) + pick(PIECES) + link.slice(at + chance(4));
    }
    return link;
  }

  const createRecord = (keys: string[]) =>
    chance(10) ? Object.fromEntries(keys.map((key) => [key, chance(2) ? createLink() : pick(OTHERS)])) : pick(OTHERS);
  let shown = 0;
  const show = fetchInitialNotifications((_, notifications) => {
    shown += notifications.length;
    for (const { destinationPath } of notifications) navigateToPageByPath({ path: destinationPath });
  });

  renderHook(usePushNotifications);
  const hosts = [true, false].map(
    (isOnboarding) => renderHook(() => useHandleDeepAndUniversalLinks({ isOnboarding })).result.current,
  );
  for (let round = 0; round < 10_000; round += 1) {
    if (round % 4 > 1) hosts[chance(2)].handleDeepAndUniversalLink({ url: createLink() });
    else if (round % 4 === 1) handIn({ notification: { id: String(round), data: createRecord(PUSH_FIELDS) } });
    else {
      const record = { ...Object(createRecord(ROW_FIELDS)), ...(chance(2) && { id: round, created_at: '2027-03-01' }) };
      const notifications = chance(10) ? [record, pick(OTHERS)] : pick(OTHERS);
      fakeServer({ 'GET /v1/notification/user/': () => ({ body: { notifications, meta: {} } }) });
      await store.dispatch(show);
    }
    if (round % 100 === 0) await jest.runAllTimersAsync();
  }
  expect(shown).toBeGreaterThan(500);

  const opened = jest.mocked(navigateToPage).mock.calls.map(([request]) => request);
  expect(new Set(opened.map(({ pageName }) => pageName)).size).toBeGreaterThan(8);
  const isUsable = (id: unknown) => Number.isSafeInteger(id) && Number(id) > 0;
  const faulty = opened.filter(({ pageName, props }) => {
    const { storyId, pathId, voteId, userId, username, fetchUserBy } = Object(props);
    if (pageName === 'bv.StoryPage') return !isUsable(storyId);
    if (pageName === 'bv.PathPage') return !isUsable(pathId);
    if (pageName.startsWith('bv.Vote')) return !isUsable(voteId);
    if (pageName === 'bv.UserPage') return fetchUserBy === 'id' ? !isUsable(userId) : !username;
    return false;
  });
  expect(faulty).toEqual([]);
});
