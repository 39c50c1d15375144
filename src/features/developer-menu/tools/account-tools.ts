/*
 * Offers developer actions on the signed-in account. Two of them open the app's text editing page,
 * set up by a `type` and a starting text, and leave the saving to that page. The third talks to
 * the server itself and reports the outcome in a toast.
 */
import { API_CONTROLLER } from '@/api/api-controller';
import { refreshAuthToken } from '@/api/refresh-call';
import { getAuthTokenMock } from '@/api/token-storage';
import { overlayController } from '@/foundation/controller-slots';
import { getStorageValue } from '@/foundation/storage/storage';
import { navigateToEditPersonalInfoPage } from '@/navigation/page-openers';
import { store } from '@/store/store';
import { PAGES_STRINGS } from '@/texts/pages-strings';

const TEXTS = PAGES_STRINGS['bv.PersonalInfoPage'];

export const changeAccountToken = () =>
  void navigateToEditPersonalInfoPage({
    props: {
      type: 'change-account-token',
      initialInput: getAuthTokenMock() ?? '',
      placeholderText: TEXTS.placeholder.changeAccountToken,
      screenTitle: 'Change Account Token (restart the application afterwards)',
      labelTitle: TEXTS.labelAccountToken,
    },
  });

export function changeTotalActiveDays() {
  // An unset or empty mock counts as none, and the label then shows the real number from the store
  // as it is at the moment of the call.
  const mock = getStorageValue('total_active_days_testing_mode');
  void navigateToEditPersonalInfoPage({
    props: {
      type: 'change-total-active-days-testing-mode',
      initialInput: '...',
      placeholderText: 'Total Active Days',
      screenTitle: 'Mock Total Active Days',
      labelTitle: [
        mock ? `Mocked value: ${mock}` : `Real value: ${store.getState().profile.totalActiveDays}`,
        '1. Restart app after saving',
        '2. Delete the input and save to remove mock',
      ].join('\n'),
    },
  });
}

/** Spends the refresh token past the app's own renewal, so that the access token in use is soon refused. */
export async function invalidateToken() {
  // Without a refresh token there is nothing to spend, so this ends before a request is made.
  const refreshToken = API_CONTROLLER.getRefreshToken();
  if (!refreshToken) return showError('Invalid refresh auth token');
  try {
    const tokens = await refreshAuthToken({ refreshToken });
    // The reply's refresh token has to replace the spent one, or the next renewal would send the
    // old one. If the request throws, this line is skipped and the error toast appears.
    API_CONTROLLER.setRefreshToken(tokens.refresh_token);
    overlayController?.showToast({ type: 'success-toast', successText: 'Successfully invalidate auth token' });
  } catch (error) {
    showError(`Error ${JSON.stringify(error)}`);
  }
}

/**
 * The controller is read at the time of the call; while there is none, the message is dropped
 * without an error.
 */
const showError = (errorText: string) => overlayController?.showToast({ type: 'error-toast', errorText });
