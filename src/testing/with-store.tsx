import { render } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { postLoginAction } from '@/store/profile/profile-actions';
import { buildStore, store } from '@/store/store';
import { rootReducer } from '@/store/store-state';

/** The app's own store, for the `wrapper` of `render` and `renderHook`. */
export const WithStore = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

/** In a new store, which knows nothing of earlier tests. */
export function renderWithStore(children: ReactNode, { isLoggedIn = false } = {}) {
  const newStore = buildStore(rootReducer(undefined, { type: 'start' }));
  if (isLoggedIn) newStore.dispatch(postLoginAction());
  const wrapper = (props: { children: ReactNode }) => <Provider store={newStore} {...props} />;
  return { store: newStore, ...render(children, { wrapper }) };
}
