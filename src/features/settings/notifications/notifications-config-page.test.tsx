/*
 * Runs the notifications page with the real store, a fake server and a permission question that
 * the tests answer by hand. `held` is what the server stores, `saves` plans its coming replies,
 * and `answer` settles the latest question. The tests move a fake clock in steps and compare the
 * switches with `held` in between.
 */
import type { PermissionStatus } from '@corvane/platform/push-messaging-types';
import { pushMessaging } from '@corvane/platform/push-messaging';
import { fireEvent, render, screen } from '@testing-library/react';

import { fetchCurrentProfileInfo, login, logout } from '@/store/session/session-thunks';
import { store } from '@/store/store';
import { passInSteps as pass } from '@/testing/clock-and-chance';
import { fakeServer, READER } from '@/testing/fake-server';
import { WithStore } from '@/testing/with-store';

import { NotificationsConfigPage } from './notifications-config-page';

jest.mock('@/ui/use-close-page', () => ({ useClosePage: () => ({}) }));

const DAILY = 'Content Recommendations';
const STREAK = 'Streak & Learning Habit';
const press = (name: string) => fireEvent.click(screen.getByRole('switch', { name }));
const getSwitches = () => screen.getAllByRole('switch').map((it) => it.getAttribute('aria-checked') === 'true');

let held: Record<string, boolean>;
/**
 * Set when the page asks for the permission, so a test can call it only after a press has led to
 * the question; the `pass(0)` in between allows for that.
 */
let answer: (permission: PermissionStatus) => void;
/** How long the server takes for the next saves, and what it says. */
let saves: { delay: number; status: number }[];

beforeEach(async () => {
  jest.useFakeTimers();
  held = { notifications_on: true, notifications_streak: false };
  saves = [];
  fakeServer({
    ...READER,
    'GET /v1/tztoken/browser/preferences/': () => ({ body: held }),
    'PATCH /v1/tztoken/browser/': async ({ body = '' }) => {
      // Takes the next planned reply, or an immediate 200 when none is left. The body is merged
      // after the delay, so requests that overlap would be stored in the order in which they end.
      const { delay, status } = saves.shift() ?? { delay: 0, status: 200 };
      await new Promise((resolve) => setTimeout(resolve, delay));
      if (status === 200) Object.assign(held, JSON.parse(body));
      return { status };
    },
  });
  jest.spyOn(pushMessaging, 'requestPermission').mockImplementation(() => new Promise((resolve) => (answer = resolve)));
  await store.dispatch(login({ token: 'access', refreshToken: 'refresh' }));
  await store.dispatch(fetchCurrentProfileInfo());
});
afterEach(() => {
  // The tests share one store, so each of them leaves it logged out.
  store.dispatch(logout());
  jest.restoreAllMocks();
  jest.useRealTimers();
});

async function openPage(permission: PermissionStatus) {
  // Has to come before the render, because the page reads the permission as it mounts.
  jest.spyOn(pushMessaging, 'getPermission').mockResolvedValue(permission);
  render(<NotificationsConfigPage />, { wrapper: WithStore });
  await pass(0);
}

test('without the permission every switch is off, and one goes on only with it', async () => {
  await openPage('denied');
  expect(getSwitches()).toEqual([false, false]);
  press(DAILY);
  await pass(0);
  answer('denied');
  await pass(100);
  // The refusal led to no save: the server still holds true for the daily ones, though their
  // switch shows off.
  expect([getSwitches(), held.notifications_on]).toEqual([[false, false], true]);

  press(DAILY);
  await pass(0);
  answer('granted');
  await pass(100);
  expect([getSwitches(), held]).toEqual([[true, false], { notifications_on: true, notifications_streak: false }]);
});

test('a question that is never answered holds no switch', async () => {
  await openPage('undetermined');
  press(DAILY);
  await pass(1000);
  press(STREAK);
  await pass(100);
  expect(getSwitches()).toEqual([false, false]);
  // The second press joined the question that was still open instead of raising another.
  expect(pushMessaging.requestPermission).toHaveBeenCalledTimes(1);
});

test('the last of some quick changes counts, and one that fails goes back to what the server holds', async () => {
  await openPage('granted');
  expect(getSwitches()).toEqual([true, false]);
  saves = [
    { delay: 500, status: 200 },
    { delay: 10, status: 200 },
  ];
  // On, then off again. Were both saves sent side by side, the first with its 500 ms would land
  // after the second with its 10 and leave true on the server; the false expected below rules that
  // out.
  press(STREAK);
  press(STREAK);
  await pass(100);
  expect(getSwitches()).toEqual([true, false]);
  await pass(1000);
  expect([getSwitches(), saves, held.notifications_streak]).toEqual([[true, false], [], false]);

  saves = [{ delay: 100, status: 503 }];
  press(DAILY);
  await pass(50);
  // At 50 ms the refusal, due after 100, isn't there yet, so the switch shows the new choice.
  expect(getSwitches()).toEqual([false, false]);
  await pass(5000);
  expect([getSwitches(), saves, held.notifications_on]).toEqual([[true, false], [], true]);
});
