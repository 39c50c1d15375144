import { getServiceCalls } from '@corvane/platform/service-calls';

import { FETCH_REMOTE_CONFIG_CONTROLLER, fetchRemoteConfig, remoteConfig } from './remote-config';
import { getStorageValue, setStorageValue, storage } from '../storage/storage';

const REPLY = { minimum_app_version: '2.0.0', is_force_app_update_enabled: true, ab_demo_story: 2 };

const answerAfter = (milliseconds: number, reply: object | undefined) =>
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, milliseconds));
    if (!reply) throw new TypeError('Failed to fetch');
    return { ok: true, json: async () => reply } as Response;
  });

function startFetch() {
  const calls: string[] = [];
  fetchRemoteConfig({
    onFetchSuccess: () => calls.push('success'),
    onFetchError: () => calls.push('error'),
    onFetchFinally: () => calls.push('finally'),
  });
  return calls;
}

beforeEach(() => {
  jest.useFakeTimers();
  globalThis.fetch ??= jest.fn();
  FETCH_REMOTE_CONFIG_CONTROLLER.remoteValues = undefined;
  storage.clearAll();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a slow service releases the caller after 10 s, and its values still arrive', async () => {
  const request = answerAfter(12_000, REPLY);
  const calls = startFetch();
  await jest.advanceTimersByTimeAsync(9_999);
  expect(calls).toEqual([]);
  await jest.advanceTimersByTimeAsync(1);
  expect(calls).toEqual(['finally']);
  await jest.advanceTimersByTimeAsync(2_000);
  expect(calls).toEqual(['finally', 'success', 'finally']);
  expect(getStorageValue('minimum_app_version')).toBe('2.0.0');
  expect(storage.getNumber('ab_demo_story')).toBe(2);

  // The service has no value for these: readers and experiments fall back to their own defaults.
  expect(getStorageValue('show_invite_sessions')).toBeUndefined();
  expect(storage.getNumber('ab_highlights_scene')).toBe(0);

  expect(startFetch()).toEqual(['finally', 'success']);
  expect(request).toHaveBeenCalledTimes(1);
});

test('a failed fetch keeps the values of the last run, and the next call tries again', async () => {
  setStorageValue('minimum_app_version', '1.0.0');
  answerAfter(100, undefined);
  const calls = startFetch();
  await jest.advanceTimersByTimeAsync(20_000);
  expect(calls).toEqual(['error', 'finally']);
  expect(getStorageValue('minimum_app_version')).toBe('1.0.0');

  answerAfter(100, REPLY);
  const nextCalls = startFetch();
  await jest.advanceTimersByTimeAsync(100);
  expect(nextCalls).toEqual(['success', 'finally']);
});

test('values that could not be activated are reported, and the ones at hand are used', async () => {
  jest.spyOn(remoteConfig, 'fetchAndActivate').mockResolvedValue(false);
  const calls = startFetch();
  await jest.advanceTimersByTimeAsync(0);
  expect(calls).toEqual(['success', 'finally']);
  expect(getServiceCalls('product-analytics').at(-1)?.values).toEqual(['Remote Config Activation Error', {}]);
});
