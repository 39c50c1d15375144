import { fireEvent, render, screen, waitFor } from '@testing-library/react';

import {
  updateCurrentUserPhoneNumberAction,
  updateCurrentUserUnverifiedPhoneNumberAction,
} from '@/store/profile/profile-actions';
import { fetchCurrentProfileInfo } from '@/store/session/session-thunks';
import { store } from '@/store/store';
import { fakeServer, READER } from '@/testing/fake-server';
import { WithStore } from '@/testing/with-store';

import { RemovePhoneNumberPage } from './remove-phone-number-page';

const mockClosePage = jest.fn();
jest.mock('@/ui/use-close-page', () => ({ useClosePage: () => ({ closePage: mockClosePage }) }));

test.each([
  ['1234', ''],
  ['', '5678'],
  ['1234', '5678'],
])('of the number "%s" and the unverified "%s", the account keeps none', async (phoneNumber, unverifiedPhoneNumber) => {
  const kept = { phoneNumber, unverifiedPhoneNumber };
  fakeServer({
    ...READER,
    'POST /v1/user/remove_phone/': () => {
      kept.phoneNumber = '';
      return {};
    },
    'PATCH /v1/user/7/': ({ body = '' }) => {
      kept.unverifiedPhoneNumber = JSON.parse(body).phone_number_unverified ?? kept.unverifiedPhoneNumber;
      return {};
    },
  });
  await store.dispatch(fetchCurrentProfileInfo());
  store.dispatch(updateCurrentUserPhoneNumberAction({ phoneNumber }));
  store.dispatch(updateCurrentUserUnverifiedPhoneNumberAction({ unverifiedPhoneNumber }));
  render(<RemovePhoneNumberPage />, { wrapper: WithStore });

  mockClosePage.mockClear();
  fireEvent.click(screen.getByRole('button', { name: 'Remove' }));
  await waitFor(() => expect(mockClosePage).toHaveBeenCalled());
  expect(kept).toEqual({ phoneNumber: '', unverifiedPhoneNumber: '' });
});
