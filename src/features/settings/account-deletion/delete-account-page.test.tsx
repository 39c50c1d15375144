import { fireEvent, screen } from '@testing-library/react';

import { navigateToDeleteAccountPage, navigateToGoBack, onLogout } from '@/navigation/navigation';
import { fetchCurrentProfileInfo } from '@/store/session/session-thunks';
import { store } from '@/store/store';
import { fakeServer, READER } from '@/testing/fake-server';
import { go, openHome, wait } from '@/testing/open-pages';
import { WithStore } from '@/testing/with-store';
import { DeleteConfirmationDrawerPage } from '@/ui/templates/delete-confirmation-drawer-page';

import { DeleteAccountPage } from './delete-account-page';

jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('@/testing/bottom-sheet'));
jest.mock('@/navigation/navigation', () => ({
  ...jest.requireActual('@/navigation/navigation'),
  onLogout: jest.fn(),
}));

const tap = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const isChecked = (name: string) => screen.getByRole('checkbox', { name }).getAttribute('aria-checked');

/** Asks for the deletion. The server's answer waits until it is given. */
async function askForDeletion() {
  let answer = (_status: number) => {};
  const answered = new Promise<number>((resolve) => (answer = resolve));
  const server = fakeServer({ ...READER, 'DELETE /v1/user/7/': async () => ({ status: await answered }) });
  await store.dispatch(fetchCurrentProfileInfo());
  await openHome({
    'bv.DeleteAccountPage': () => (
      <WithStore>
        <DeleteAccountPage />
      </WithStore>
    ),
    'bv.DeleteConfirmationDrawerPage': DeleteConfirmationDrawerPage,
  });
  await go(() => navigateToDeleteAccountPage());
  fireEvent.click(screen.getByRole('checkbox', { name: 'I switched to a different app' }));
  fireEvent.click(screen.getByRole('checkbox', { name: "I don't understand how it works" }));
  tap('Delete my account');
  await wait(1000);
  tap('Yes, delete my account');
  await wait(500);
  return { server, answer: (status: number) => go(() => answer(status)) };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(onLogout).mockClear();
});
afterEach(() => jest.useRealTimers());

test('a deleted account is signed out once, by the button or however the drawer goes', async () => {
  const { server, answer } = await askForDeletion();
  await answer(200);
  expect(onLogout).not.toHaveBeenCalled();
  expect(server.requests.at(-1)?.body).toBe(
    JSON.stringify({ reason: "I don't understand how it works, I switched to a different app, " }),
  );
  tap('Continue');
  await go(navigateToGoBack);
  expect(onLogout).toHaveBeenCalledTimes(1);
});

test('a success that comes after the drawer has gone signs out too', async () => {
  const { answer } = await askForDeletion();
  await go(navigateToGoBack);
  expect(onLogout).not.toHaveBeenCalled();
  await answer(200);
  expect(onLogout).toHaveBeenCalledTimes(1);
});

test('after a failure the reasons are still there', async () => {
  const { answer } = await askForDeletion();
  await answer(503);
  expect(screen.getByRole('alert').textContent).toBe('Something went wrong, try again later.');
  await go(navigateToGoBack);
  expect(onLogout).not.toHaveBeenCalled();
  expect(isChecked('I switched to a different app')).toBe('true');
});
