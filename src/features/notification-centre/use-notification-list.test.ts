import { act, renderHook } from '@testing-library/react';

import { passInSteps as pass } from '@/testing/clock-and-chance';
import { fakeServer } from '@/testing/fake-server';

import { useNotificationList } from './use-notification-list';

const PAGE = 3;

let held: number[];
/** For the next requests of each kind: how long they take. */
let delays: Record<string, number[]>;
let canDelete: boolean;

beforeEach(() => {
  jest.useFakeTimers();
  held = [9, 8, 7, 6, 5, 4, 3, 2, 1];
  delays = {};
  canDelete = true;
  const wait = (kind: string) => new Promise((resolve) => setTimeout(resolve, delays[kind]?.shift() ?? 10));
  const remove = async (id: number) => {
    if (canDelete) held = held.filter((other) => other !== id);
    await wait('DELETE');
    return { status: canDelete ? 200 : 503 };
  };
  fakeServer({
    'GET /v1/notification/user/': async ({ address }) => {
      const offset = Number(address.searchParams.get('offset') ?? 0);
      const notifications = held.slice(offset, offset + PAGE).map((id) => ({ id, created_at: '2026-01-01T08:00:00Z' }));
      const end = offset + PAGE;
      const next = end < held.length ? `https://api.corvane.example/v1/notification/user/?limit=3&offset=${end}` : null;
      await wait('GET');
      return { body: { notifications, meta: { next, limit: PAGE, offset, total_count: held.length } } };
    },
    ...Object.fromEntries(held.map((id) => [`DELETE /v1/notification/${id}/`, () => remove(id)])),
  });
});
afterEach(() => jest.useRealTimers());

async function openList() {
  const { result } = renderHook(useNotificationList);
  await pass(100);
  return { list: () => result.current, getIds: () => result.current.notifications.map(({ id }) => id) };
}

test('what is removed while a page is on its way stays away, and nothing is passed over', async () => {
  const { list, getIds } = await openList();
  expect(getIds()).toEqual([9, 8, 7]);
  delays.GET = [500];
  act(() => list().loadMore());
  act(() => list().loadMore());
  act(() => void list().remove(8));
  await pass(1000);
  expect(getIds()).toEqual([9, 7, 6, 5, 4]);
  act(() => list().loadMore());
  await pass(100);
  expect(getIds()).toEqual([9, 7, 6, 5, 4, 3, 2, 1]);
});

test('a refresh drops the page on its way, and brings back nothing that was removed', async () => {
  const { list, getIds } = await openList();
  delays.GET = [500, 300];
  act(() => list().loadMore());
  await pass(50);
  held = [10, ...held];
  act(() => list().refresh()); // answered as things stand now, before the removal
  await pass(50);
  act(() => void list().remove(9));
  await pass(1000);
  expect([getIds(), list().requestStatus]).toEqual([[10, 8], 'success']);
});

test('a row that the server keeps comes back', async () => {
  const { list, getIds } = await openList();
  canDelete = false;
  act(() => void list().remove(8));
  await pass(5);
  expect([...list().leaving]).toEqual([8]);
  await pass(1000);
  expect([[...list().leaving], getIds()]).toEqual([[], [9, 8, 7]]);
});
