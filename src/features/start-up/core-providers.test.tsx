import type { CoreConfig } from '@corvane/core-components/provider/core-config';
import { act, render } from '@testing-library/react';
import { router } from 'expo-router';

import { API_CONTROLLER } from '@/api/api-controller';
import { postLoginAction } from '@/store/profile/profile-actions';
import { store } from '@/store/store';

import { CoreProviders } from './core-providers';

let mockConfig: CoreConfig = {};

jest.mock('expo-router', () => ({ router: { replace: jest.fn(), dismissAll: jest.fn() } }));
jest.mock('@corvane/core-components', () => ({
  ...jest.requireActual<object>('@corvane/core-components'),
  CoreProvider: ({ config }: { config: CoreConfig }) => {
    mockConfig = config;
    return null;
  },
}));

test('the design system follows the token, and its refusal signs out whoever is signed in', async () => {
  const isLoggedIn = () => store.getState().profile.loggedIn;
  render(<CoreProviders>{null}</CoreProviders>);
  expect(mockConfig.authToken).toBeUndefined();
  const { onAuthError } = mockConfig;
  onAuthError?.();
  expect(router.replace).not.toHaveBeenCalled();

  act(() => API_CONTROLLER.setAuthToken('token of a user'));
  expect(mockConfig.authToken).toBe('token of a user');
  expect(mockConfig.onAuthError).toBe(onAuthError);

  store.dispatch(postLoginAction());
  jest.mocked(router.replace).mockImplementationOnce(() => {
    throw new Error('not mounted');
  });
  await act(async () => onAuthError?.());
  expect(isLoggedIn()).toBe(true);

  await act(async () => onAuthError?.());
  expect(isLoggedIn()).toBe(false);
  expect(mockConfig.authToken).toBeUndefined();
  expect(jest.mocked(router.replace).mock.lastCall?.[0]).toMatchObject({
    pathname: '/welcome-page',
    params: { props: '{"waitForRemoteConfig":true}' },
  });
});
