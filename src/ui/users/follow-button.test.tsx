import { clearServiceCalls, getServiceCalls } from '@corvane/platform/service-calls';
import { act, fireEvent, screen } from '@testing-library/react';

import { setOverlayController } from '@/foundation/controller-slots';
import type { OverlayController } from '@/foundation/overlay-requests';
import { updateIsInternetConnectionAction } from '@/foundation/storage/view-object-actions';
import { fillUpwardCalls } from '@/foundation/upward-calls';
import { navigateToAuthPage, navigateToInformativeDrawerPage, navigateToUserPage } from '@/navigation/page-openers';
import { fetchCurrentProfileInfoFulfilled } from '@/store/profile/profile-actions';
import { normalizeUser } from '@/store/users/user-normalisers';
import { fetchUserFulfilled } from '@/store/users/users-slice';
import { pass } from '@/testing/clock-and-chance';
import { fakeServer } from '@/testing/fake-server';
import { renderWithStore } from '@/testing/with-store';

import { FollowButton } from './follow-button';

jest.mock('@/navigation/page-openers', () => ({
  navigateToAuthPage: jest.fn(),
  navigateToInformativeDrawerPage: jest.fn(),
  navigateToUserPage: jest.fn(),
}));

const FOLLOW = 'POST /v1/user/follow/9/';
const toasts: unknown[] = [];
const getFollowEvents = () =>
  getServiceCalls('product-analytics').filter(({ values: [name] }) => name === 'Follow User');

/** Shows the button for Ines. The server answers a follow when it is told to. */
function show({ isLoggedIn = true, blocked = false, readerId = 7 } = {}) {
  let answer = (_status: number) => {};
  const server = fakeServer({
    [FOLLOW]: () => new Promise((resolve) => (answer = (status) => resolve({ status }))),
  });
  const { store } = renderWithStore(<FollowButton userId={9} locationAnalytics="list" />, { isLoggedIn });
  const user = normalizeUser({ id: 9, username: 'ines', blocked });
  const reader = { id: readerId };
  act(() => {
    store.dispatch(fetchUserFulfilled({ userId: 9, user }));
    if (isLoggedIn) store.dispatch(fetchCurrentProfileInfoFulfilled({ profile: reader, user: reader } as never));
  });
  return {
    server,
    answer: (status: number) => {
      answer(status);
      return pass(100);
    },
  };
}

const setConnected = (value: boolean) => act(() => updateIsInternetConnectionAction({ value }));

async function press() {
  fireEvent.click(screen.getByRole('button', { name: /ines$/ }));
  await pass(1000);
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  clearServiceCalls();
  toasts.length = 0;
  setOverlayController({ showToast: (toast) => void toasts.push(toast) } as OverlayController);
  fillUpwardCalls({ onPromoteActionAskRate: () => {} });
});
afterEach(() => {
  setConnected(true);
  jest.useRealTimers();
});

test('one press follows, whatever is pressed before the server has answered, and then another may', async () => {
  const { server, answer } = show();
  await press();
  await press();
  expect([server.count(FOLLOW), getFollowEvents().length]).toEqual([1, 1]);
  expect(getFollowEvents()[0].values[1]).toEqual({
    targetProfileId: 9,
    targetProfileName: 'ines',
    location: 'list',
  });
  await answer(503);
  await press();
  expect([server.count(FOLLOW), toasts]).toEqual([2, []]);
});

test('a press without a connection says so, also to somebody who is not signed in', async () => {
  const { server } = show({ isLoggedIn: false });
  setConnected(false);
  await press();
  expect(toasts).toEqual([{ type: 'error-toast', errorText: "You're offline" }]);
  expect([server.requests.length, jest.mocked(navigateToAuthPage).mock.calls.length]).toEqual([0, 0]);
});

test('whoever has to sign in first finds the person again, and nobody is followed by itself', async () => {
  const { server } = show({ isLoggedIn: false });
  await press();
  jest.mocked(navigateToAuthPage).mock.calls[0][0]?.props?.onSetRootCallback?.();
  expect(navigateToUserPage).toHaveBeenCalledWith({ props: { fetchUserBy: 'id', userId: 9 } });
  expect([server.requests.length, getFollowEvents().length]).toEqual([0, 0]);
});

test('somebody blocked can be let in from here, and nobody follows themselves', async () => {
  const { server } = show({ blocked: true });
  expect(screen.getByRole('button', { name: 'Unblock ines' })).toBeTruthy();
  setConnected(false);
  await press();
  expect(navigateToInformativeDrawerPage).toHaveBeenCalledTimes(1);
  expect([server.requests.length, toasts.length]).toEqual([0, 0]);

  show({ readerId: 9 });
  expect(screen.getAllByRole('button')).toHaveLength(1);
});
