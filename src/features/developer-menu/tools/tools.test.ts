import * as systemAlert from '@corvane/platform/system-alert';
import { act, renderHook } from '@testing-library/react';

import { NotificationService } from '@/api/notification-service';
import { getAuthToken, getRefreshToken, setAuthToken, setRefreshToken } from '@/api/token-storage';
import { setOverlayController } from '@/foundation/controller-slots';
import type { OverlayController } from '@/foundation/overlay-requests';
import { setStorageValue, storage } from '@/foundation/storage/storage';
import { AppsFlyer } from '@/store/session/attribution';
import { fakeServer, TOKENS } from '@/testing/fake-server';

import { invalidateToken } from './account-tools';
import { askToClearStorage } from './app-tools';
import { useDeveloperMenuNewActivitiesResponse } from './new-activity-mocks';
import { getCurrentUserDetails } from './user-details';

const showToast = jest.fn();
setOverlayController({ showToast } as unknown as OverlayController);
const showAlert = jest.spyOn(systemAlert, 'showSystemAlert').mockImplementation();
beforeEach(() => jest.clearAllMocks());

const WHOLE = { notification_token: 'push', device_id: 'phone', device_carrier: '', apps_flyer_uid: 'install' };

test.each([
  ['nothing fails', {}, WHOLE],
  [
    'the push token never comes',
    { push: () => new Promise<string>(() => {}) },
    { ...WHOLE, notification_token: undefined },
  ],
  [
    'the push service refuses',
    { push: () => Promise.reject(new Error('No')) },
    { ...WHOLE, notification_token: undefined },
  ],
  ['the attribution service fails', { attribution: new Error('Off') }, { ...WHOLE, apps_flyer_uid: undefined }],
])('when %s, the details come once, without that field', async (_case, { push, attribution }: Faults, expected) => {
  jest.useFakeTimers();
  jest.spyOn(NotificationService, 'getFirebaseToken').mockImplementation(push ?? (async () => 'push'));
  jest.spyOn(AppsFlyer, 'getAppsFlyerUID').mockImplementation((done) => done(attribution, 'install'));
  const report = jest.fn();
  const details = getCurrentUserDetails(report);
  await jest.advanceTimersByTimeAsync(20_000);
  await details;
  expect(report).toHaveBeenCalledTimes(1);
  const { notification_token, device_carrier, apps_flyer_uid } = report.mock.calls[0][0];
  expect({ ...expected, notification_token, device_carrier, apps_flyer_uid }).toEqual(expected);
  jest.useRealTimers();
});

type Faults = { push?: () => Promise<string>; attribution?: Error };

test.each([
  ['without a stored token', undefined, 200, 0, undefined, 'Invalid refresh auth token'],
  ['accepted', 'old', 200, 1, 'refresh-1', 'Successfully invalidate auth token'],
  ['refused', 'old', 400, 1, 'old', expect.stringMatching(/^Error \{/)],
])('a token made invalid, %s', async (_case, stored, status, requests, kept, text) => {
  storage.clearAll();
  if (stored) setRefreshToken(stored);
  const server = fakeServer({ 'POST /o/token': () => ({ status, body: TOKENS }) });
  await invalidateToken();
  expect([server.requests.length, getRefreshToken()]).toEqual([requests, kept]);
  const [{ successText, errorText }] = showToast.mock.lastCall;
  expect(successText ?? errorText).toEqual(text);
});

test('only "Clear" empties both stores', () => {
  setAuthToken('mine');
  setStorageValue('env_type', 'staging2');
  askToClearStorage();
  const [cancel, clear] = showAlert.mock.calls[0][0].buttons ?? [];
  cancel.onPress?.();
  expect([getAuthToken(), storage.getAllKeys().length > 0]).toEqual(['mine', true]);
  clear.onPress?.();
  expect([getAuthToken(), storage.getAllKeys()]).toEqual([undefined, []]);
});

test('a pretended new activity goes from unset to true, to false and back', () => {
  const { result } = renderHook(useDeveloperMenuNewActivitiesResponse);
  const titles = Array.from({ length: 4 }, () => {
    const [{ title, action }] = result.current.developerItems;
    act(action);
    return title;
  });
  expect(titles.map((title) => title.replace('Following Tab New Activities: ', ''))).toEqual([
    'undefined',
    'true',
    'false',
    'undefined',
  ]);
});
