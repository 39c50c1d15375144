/*
 * Runs the profile editor against a fake server and the app's store, and calls its two helper
 * functions directly. The tests of saving and of the token first load the current user, because
 * the editor takes the user's id from the store and the token depends on the account type. The
 * hook that closes the page is mocked, so closing shows up as a call count.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';

import { getAuthTokenMock } from '@/api/token-storage';
import { updateUserPreferences } from '@/store/profile/account-thunks';
import { fetchCurrentProfileInfo } from '@/store/session/session-thunks';
import { store } from '@/store/store';
import { CURRENT_USER, fakeServer, READER } from '@/testing/fake-server';
import { WithStore } from '@/testing/with-store';

import { EditPersonalInfoPage } from './edit-personal-info-page';
import { findFault, handleEditUserProfile } from './handle-edit-user-profile';

/**
 * The name has to begin with "mock": Jest lifts the jest.mock call above the imports and lets its
 * factory refer only to outer variables named that way.
 */
const mockClosePage = jest.fn();
jest.mock('@/ui/use-close-page', () => ({ useClosePage: () => ({ closePage: mockClosePage, isOpen: () => true }) }));

test('only the end of its own save closes the editor, at the second try too', async () => {
  // Only a body with "username" in it spends a refusal, since && stops before the decrement
  // otherwise. The first such save meets 1 > 0 and gets a 400, the second meets 0 > 0 and passes.
  let refusals = 1;
  fakeServer({
    ...READER,
    'PATCH /v1/user/7/': ({ body = '' }) =>
      body.includes('username') && refusals-- > 0 ? { status: 400, body: { error: 'Username taken' } } : {},
  });
  await store.dispatch(fetchCurrentProfileInfo());
  const texts = { screenTitle: 'Edit Username', labelTitle: 'Username', placeholderText: 'Enter your username' };
  render(<EditPersonalInfoPage type="username" initialInput="ada" {...texts} />, { wrapper: WithStore });
  fireEvent.change(screen.getByRole('textbox', { name: 'Username' }), { target: { value: 'countess' } });

  // Another update of the same user succeeds while the editor is open, and must not count as the
  // editor's own save.
  await act(() => store.dispatch(updateUserPreferences({ id: 7, emailSubscribed: { daily: true } })));
  expect(mockClosePage).not.toHaveBeenCalled();

  const save = () => fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  save();
  expect((await screen.findByRole('alert')).textContent).toBe('Username taken');
  expect(mockClosePage).not.toHaveBeenCalled();
  save();
  await waitFor(() => expect(mockClosePage).toHaveBeenCalledTimes(1));
  expect(store.getState().profile.currentUser?.username).toBe('countess');
});

test.each([
  ['reader', undefined],
  ['developer', 'pasted'],
])("after a %s pastes a text into the editor of the account's token, the next start uses: %s", async (type, token) => {
  fakeServer({ ...READER, 'GET /v1/current/': () => ({ body: { ...CURRENT_USER, user_type: type } }) });
  await store.dispatch(fetchCurrentProfileInfo());
  // The patch holds the id alone for both account types, so the pasted text never travels with the
  // profile.
  expect(handleEditUserProfile('pasted', 'change-account-token', { id: 7 }).userProfile).toEqual({ id: 7 });
  expect(getAuthTokenMock()).toBe(token);
});

// The pairs sit on the limits: 30 characters pass and 31 do not, and a url or last name may be
// empty while a first name may not.
test.each([
  ['firstName', 'a'.repeat(30), undefined],
  ['firstName', 'a'.repeat(31), 'First name should have maximum 30 characters.'],
  ['firstName', '  ', "Field shouldn't be empty"],
  ['lastName', '', undefined],
  ['username', ' ', "Field shouldn't be empty"],
  ['url', '', undefined],
  ['url', 'HTTPS://corvane.example', undefined],
  ['url', 'javascript:alert(1)', 'Please insert a valid url! '],
] as const)('%s "%s" is answered with %s', (type, text, message) => {
  expect(findFault(text, type)?.message).toBe(message);
});
