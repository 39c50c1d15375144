import { fireEvent, renderHook, screen } from '@testing-library/react';

import { endSession } from '@/api/session-number';
import { setOverlayController } from '@/foundation/controller-slots';
import type { OverlayController, ToastRequest } from '@/foundation/overlay-requests';
import { navigateToSettingsPage, navigateToUserPage } from '@/navigation/page-openers';
import { navigateToGoBack } from '@/navigation/page-navigation';
import { store } from '@/store/store';
import { blockUserAction, fetchUserFulfilled } from '@/store/users/users-slice';
import { normalizeUser } from '@/store/users/user-normalisers';
import { fakeServer } from '@/testing/fake-server';
import { getPlainPages, go, openHome, wait } from '@/testing/open-pages';
import { WithStore } from '@/testing/with-store';

import { InformativeDrawerPage, type InformativeDrawerPageProps } from '../templates/informative-drawer-page';
import { useOpenUserBlockDrawer } from './user-block-drawer';

jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('@/testing/bottom-sheet'));

const toasts: ToastRequest[] = [];
const isBlocked = () => store.getState().users.local[9]?.blocked;
const tap = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const isLoading = () => screen.getByRole('button', { name: /^Yes/ }).getAttribute('aria-busy') === 'true';

/** Opens the drawer over the settings. The server's answer waits until it is given. */
async function openDrawer({ wasBlocked = false } = {}) {
  let answer = (_status: number) => {};
  const reply = () => new Promise<{ status: number }>((resolve) => (answer = (status) => resolve({ status })));
  const server = fakeServer({ 'POST /v1/user/block/9/': reply, 'DELETE /v1/user/block/9/': reply });
  await openHome({
    'bv.InformativeDrawerPage': (props: InformativeDrawerPageProps) => (
      <WithStore>
        <InformativeDrawerPage {...props} />
      </WithStore>
    ),
  });
  await go(() => store.getState()); // at its first use it still reads its files
  await go(() => navigateToSettingsPage());
  const user = normalizeUser({ id: 9, username: 'ines', first_name: 'Ines', blocked: false });
  store.dispatch(fetchUserFulfilled({ userId: 9, user }));
  if (wasBlocked) store.dispatch(blockUserAction({ userId: 9 }));
  const { result } = renderHook(() => useOpenUserBlockDrawer({ userId: 9, isBlocked: wasBlocked }));
  await go(result.current.openUserBlockDrawer);
  return { server, answer: (status: number) => go(() => answer(status)) };
}

beforeEach(() => {
  jest.useFakeTimers();
  toasts.length = 0;
  setOverlayController({ showToast: (toast) => void toasts.push(toast) } as OverlayController);
});
afterEach(() => jest.useRealTimers());

test.each([
  [false, 'Yes, block them', 'POST /v1/user/block/9/'],
  [true, 'Yes, unblock them', 'DELETE /v1/user/block/9/'],
])('who was blocked (%s) changes sides only once the server has agreed', async (wasBlocked, button, request) => {
  const { server, answer } = await openDrawer({ wasBlocked });
  const question = screen.getByText(/means they will/).textContent;
  expect(question?.replace(/[\u200e\u2068\u2069]/g, '')).toContain('locking Ines (ines) means they will');
  tap(button);
  await wait(500);
  tap(button);
  expect([isLoading(), isBlocked()]).toEqual([true, wasBlocked]);
  await answer(503);
  expect([isLoading(), isBlocked(), toasts]).toEqual([false, wasBlocked, [{ type: 'error-toast' }]]);

  tap(button);
  await wait(500);
  let shown: string | undefined | null;
  const stop = store.subscribe(() => (shown = screen.getByText(/means they will/).textContent));
  await answer(200);
  stop();
  expect([shown, isBlocked(), server.count(request)]).toEqual([question, !wasBlocked, 2]);
  expect(screen.queryByRole('dialog')).toBeNull();
  expect([getPlainPages(), toasts.length]).toEqual([['Home', 'Settings'], 1]);
});

test.each([
  [200, 'the same person', true, 0],
  [503, 'the same person', false, 1],
  [503, 'nobody', false, 0],
])('an answer of %i that comes after the drawer has gone, with %s signed in', async (status, who, blocked, errors) => {
  const { answer } = await openDrawer();
  tap('Yes, block them');
  await wait(500);
  await go(navigateToGoBack);
  await go(() => navigateToUserPage());
  if (who === 'nobody') endSession();
  await answer(status);
  expect([isBlocked(), toasts.length]).toEqual([blocked, errors]);
  expect(getPlainPages()).toEqual(['Home', 'Settings', 'User']);
});
