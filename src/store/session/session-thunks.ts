import { API_CONTROLLER } from '@/api/api-controller';
import { setGenericPassword } from '@/api/credential-store';
import { watchSession } from '@/api/session-number';
import { setStorageValue } from '@/foundation/storage/storage';

import type { AppThunk } from '../app-thunk';
import { fetchCurrentProfileInfo, type ProfileLoad } from '../profile/fetch-current-profile-info';
import { logout } from './logout';
import { postLoginAction } from '../profile/profile-actions';

export { fetchCurrentProfileInfo } from '../profile/fetch-current-profile-info';
export { fetchUserProgress } from '../profile/fetch-user-progress';
export { logout } from './logout';

type Login = {
  /** Without one, the stored token is used. */
  token?: string;
  refreshToken?: string;
  credentials?: { email: string; password: string };
  onSuccess?: () => void;
  onFetchCurrentProfileInfoSuccess?: ProfileLoad['onSuccess'];
};

/** Starts a session of an existing account. */
export const login =
  ({ token, refreshToken, credentials, onSuccess, onFetchCurrentProfileInfoSuccess }: Login = {}): AppThunk<
    Promise<void>
  > =>
  async (dispatch) => {
    if (token) API_CONTROLLER.setAuthToken(token);
    if (refreshToken) API_CONTROLLER.setRefreshToken(refreshToken);
    if (!API_CONTROLLER.getAuthToken()) {
      dispatch(logout());
      return;
    }
    dispatch(postLoginAction());
    const isSameSession = watchSession();
    if (credentials) await setGenericPassword(credentials.email, credentials.password).catch(() => undefined);
    if (!isSameSession()) return;
    void dispatch(fetchCurrentProfileInfo({ newSession: true, onSuccess: onFetchCurrentProfileInfoSuccess }));
    onSuccess?.();
  };

type NewUserLogin = { token: string; refreshToken?: string } & Pick<ProfileLoad, 'onSuccess' | 'onFailure'>;

/** Starts the first session of a new account. */
export const loginNewUser =
  ({ token, refreshToken, onSuccess, onFailure }: NewUserLogin): AppThunk =>
  (dispatch) => {
    API_CONTROLLER.setAuthToken(token);
    if (refreshToken) API_CONTROLLER.setRefreshToken(refreshToken);
    dispatch(postLoginAction());
    setStorageValue('did_signup_on_current_version', true);
    void dispatch(fetchCurrentProfileInfo({ newSession: true, onSuccess, onFailure }));
    setGenericPassword('token', token).catch(() => undefined);
  };
