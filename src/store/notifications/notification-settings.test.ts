import { pushMessaging } from '@corvane/platform/push-messaging';
import { act, cleanup, renderHook, waitFor } from '@testing-library/react';

import { API_CONTROLLER } from '@/api/api-controller';
import { getStorageValue, storage } from '@/foundation/storage/storage';
import { fakeServer, READER } from '@/testing/fake-server';
import { WithStore } from '@/testing/with-store';

import { logout, login } from '../session/session-thunks';
import { store } from '../store';
import { useNotificationsSettings } from './use-notifications-settings';
import { useUpdateNotificationsIdentifier } from './use-update-notifications-identifier';
import { useUpdateNotificationsPermissions } from './use-update-notifications-permissions';

const DEVICE = '/v1/tztoken/browser/';
const mount = <Result>(hook: () => Result) => renderHook(hook, { wrapper: WithStore });
const signIn = async () => {
  await store.dispatch(login({ token: 'access', refreshToken: 'refresh' }));
  await waitFor(() => {
    const { isCurrentProfileInfoFetched, userProgress } = store.getState().profile;
    expect([isCurrentProfileInfoFetched, userProgress.requestStatus]).toEqual([true, 'success']);
  });
};

beforeEach(() => {
  store.dispatch(logout());
  storage.clearAll();
});
afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

test('a change of the permission is told once, again after a failure, and never without a push token', async () => {
  let isDown = true;
  const routes = { ...READER, [`PATCH ${DEVICE}`]: () => ({ status: isDown ? 503 : 200 }) };
  const server = fakeServer(routes);
  const getToken = jest.spyOn(pushMessaging, 'getToken').mockRejectedValue(new Error('no service'));
  const getPermission = jest.spyOn(pushMessaging, 'getPermission').mockResolvedValue('granted');
  const getReports = () => server.requests.flatMap(({ name, body }) => (name === `PATCH ${DEVICE}` ? body : []));
  const visit = async () => {
    const { unmount } = mount(useUpdateNotificationsPermissions);
    await new Promise((resolve) => setTimeout(resolve, 20));
    unmount();
    return getStorageValue('device_notifications_enabled');
  };
  await signIn();
  expect([await visit(), getReports()]).toEqual([undefined, []]);

  getToken.mockResolvedValue('browser');
  expect(await visit()).toBeUndefined();
  isDown = false;
  expect(await visit()).toBe(true);
  expect(await visit()).toBe(true);
  getPermission.mockResolvedValue('denied');
  expect(await visit()).toBe(false);
  expect(getReports()).toEqual([true, true, false].map((on) => JSON.stringify({ device_notifications_enabled: on })));
});

test('a device is registered once, for somebody who is signed in', async () => {
  const server = fakeServer({ ...READER, [`PUT ${DEVICE}`]: () => ({}) });
  mount(useUpdateNotificationsIdentifier);
  API_CONTROLLER.setAuthToken('access');
  mount(useUpdateNotificationsIdentifier);
  await waitFor(() => expect(store.getState().profile.hasSentNotificationsTokenToServer).toBe(true));
  mount(useUpdateNotificationsIdentifier);
  expect(server.count(`PUT ${DEVICE}`)).toBe(1);
});

test('a switch changes its own setting, and says when the server didn’t take it', async () => {
  let status = 200;
  const server = fakeServer({ ...READER, [`PATCH ${DEVICE}`]: () => ({ status }) });
  await signIn();
  const { result } = mount(useNotificationsSettings);
  const getValues = () => result.current.notificationSettings.map(({ initialValue }) => initialValue);
  const onFailure = jest.fn();
  const [daily, streak] = result.current.notificationSettings;
  const [before] = getValues();
  await act(() => streak.onChange(true, onFailure));
  await waitFor(() => expect(getValues()).toEqual([before, true]));
  expect(server.requests.at(-1)?.body).toBe('{"notifications_streak":true}');
  expect(onFailure).not.toHaveBeenCalled();

  status = 503;
  await act(() => daily.onChange(!before, onFailure));
  expect([getValues(), onFailure.mock.calls.length]).toEqual([[before, true], 1]);
});
