import { API_CONTROLLER } from '@/api/api-controller';
import { fillUpwardCalls } from '@/foundation/upward-calls';

import { login, logout } from './session-thunks';
import { persistor, store } from '../store';

/** The start-up code calls this once, before the first request. */
export function connectSession() {
  fillUpwardCalls({
    signIn: ({ access_token, refresh_token }) =>
      void store.dispatch(login({ token: access_token, refreshToken: refresh_token })),
    signOut: () => store.dispatch(logout()),
  });

  const stop = persistor.subscribe(finishInterruptedLogout);
  finishInterruptedLogout();

  /** The app may have been stopped after the tokens were deleted and before the store was saved. */
  function finishInterruptedLogout() {
    if (!persistor.getState().bootstrapped) return;
    stop();
    if (store.getState().profile.loggedIn && !API_CONTROLLER.getAuthToken()) store.dispatch(logout());
  }
}
