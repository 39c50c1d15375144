import * as calls from '@/api/phone-and-facebook-calls';
import {
  deleteCurrentUserPhoneNumber as removePhoneNumber,
  patchCurrentUserUnverifiedPhoneNumber,
} from '@/api/user-calls';

import { getErrorText } from './account-thunks';
import type { AppThunk } from '../app-thunk';
import * as actions from './profile-actions';

type Failure = { errorMsg?: string };
type Callbacks = { onSuccess?: () => void; onFailure?: (failure: Failure) => void };

async function report(request: Promise<unknown>, { onSuccess, onFailure }: Callbacks) {
  try {
    await request;
    onSuccess?.();
  } catch (failure) {
    onFailure?.({ errorMsg: getErrorText(failure, 'error_message') });
  }
}

type UnverifiedNumber = Callbacks & { unverifiedPhoneNumber: string; userId: number; onFinally?: () => void };

export const updateCurrentUserUnverifiedPhoneNumber =
  ({ unverifiedPhoneNumber, userId, onFinally, ...callbacks }: UnverifiedNumber): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const request = patchCurrentUserUnverifiedPhoneNumber({ userId, unverifiedPhoneNumber }).then(() =>
      dispatch(actions.updateCurrentUserUnverifiedPhoneNumberAction({ unverifiedPhoneNumber })),
    );
    await report(request, callbacks);
    onFinally?.();
  };

export const deleteCurrentUserPhoneNumber =
  (callbacks: Callbacks = {}): AppThunk<Promise<void>> =>
  (dispatch) =>
    report(
      removePhoneNumber().then(() => dispatch(actions.deleteCurrentUserPhoneNumberAction())),
      callbacks,
    );

export const updateCurrentUserHasCompletedProfile =
  (callbacks: Callbacks = {}): AppThunk<Promise<void>> =>
  (dispatch) =>
    report(
      calls.putHasCompletedProfile().then(() => dispatch(actions.updateCurrentUserHasCompletedProfileAction())),
      callbacks,
    );

/** Has a code sent to the number. */
export const verifyPhoneNumber = ({ phoneNumber, ...callbacks }: Callbacks & { phoneNumber: string }) =>
  report(calls.getVerifyPhoneNumber(phoneNumber), callbacks);

export async function verifyPhoneNumberSmsCode({ smsCode, ...callbacks }: Callbacks & { smsCode?: string }) {
  if (!smsCode) return callbacks.onFailure?.({ errorMsg: 'Invalid code!' });
  await report(calls.updateVerifyPhoneNumberSmsCode(Number.parseInt(smsCode, 10)), callbacks);
}
