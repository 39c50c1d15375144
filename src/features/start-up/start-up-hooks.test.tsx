import { adNetwork } from '@corvane/platform/attribution';
import { clearServiceCalls, getServiceCalls } from '@corvane/platform/service-calls';
import { act, cleanup, renderHook } from '@testing-library/react';
import { Platform } from 'react-native';

import { FETCH_REMOTE_CONFIG_CONTROLLER } from '@/foundation/experiments/remote-config';
import { getStorageValue, setStorageValue, storage } from '@/foundation/storage/storage';
import { navigateToFullScreenLoadingPage } from '@/navigation/navigation';
import { fetchCurrentProfileInfoFulfilled, postLogoutAction } from '@/store/profile/profile-actions';
import { store } from '@/store/store';
import { WithStore } from '@/testing/with-store';

import { useCheckInstallViaLink } from './use-check-install-via-link';
import { useInitAnalytics } from './use-init-analytics';
import { useRequestTracking } from '@/store/session/use-request-tracking';

jest.mock('@/navigation/navigation', () => ({ navigateToFullScreenLoadingPage: jest.fn() }));

const READER = {
  email: 'Ada@rome.example',
  username: 'ada',
  firstName: 'Ada',
  lastName: '',
  photo: '',
  dateJoined: '',
  emailSubscribed: {},
  chaptersCompleted: 0,
  storiesCompleted: 0,
  earnedCharacters: 0,
  goalReachedToday: false,
  notificationsOn: false,
  notificationsStreak: false,
};

const signIn = (id: number) =>
  store.dispatch(
    fetchCurrentProfileInfoFulfilled({
      profile: { id, ...READER },
      currentActionsData: { showRate: false, notifications: [], showOnboardingTooltips: {}, totalActiveDays: 3 },
      user: { id, ...READER },
      totalSessions: 1,
      profileDay: { date: '2027-03-02', offset: 0 },
    }),
  );

const callsOf = (service: string, operation: string) =>
  getServiceCalls(service).flatMap((call) => (call.operation === operation ? [call.values] : []));
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  storage.clearAll();
  clearServiceCalls();
  store.dispatch(postLogoutAction());
  FETCH_REMOTE_CONFIG_CONTROLLER.remoteValues = undefined;
  globalThis.fetch = jest.fn(
    async () =>
      ({ ok: true, status: 200, headers: new Headers(), json: async () => ({}), text: async () => '{}' }) as Response,
  );
});
afterEach(cleanup);

test('a page that was there before the sign-in tells the services once who has come', async () => {
  const onRemoteConfigFetchFinished = jest.fn();
  renderHook(() => useInitAnalytics({ onRemoteConfigFetchFinished }), { wrapper: WithStore });
  await settle();
  expect(onRemoteConfigFetchFinished.mock.calls).toEqual([[]]);
  expect(callsOf('product-analytics', 'changeUserProperties')).toEqual([]);

  act(() => signIn(42));
  await settle();
  act(() => signIn(43));
  await settle();
  const [[changes], ...more] = callsOf('product-analytics', 'changeUserProperties');
  expect(more).toEqual([]);
  expect(changes).toContainEqual({ operation: 'set', key: 'total_active_days', value: 3 });
  expect(changes).toContainEqual({ operation: 'set', key: 'AB_WELCOME_PAGE_VARIANT', value: expect.any(String) });
  expect(onRemoteConfigFetchFinished.mock.lastCall[0]).toHaveProperty('AB_WELCOME_PAGE_VARIANT');
  expect(callsOf('second-analytics', 'setUser')).toEqual([
    ['Ada@rome.example', { name: 'Ada', email: 'Ada@rome.example', userId: '42', username: 'ada' }],
  ]);
});

describe('the advertising id', () => {
  const getEvents = () => callsOf('product-analytics', 'track');
  const track = async (location: 'home' | 'welcome') => {
    renderHook(() => useRequestTracking({ location }), { wrapper: WithStore });
    await settle();
  };
  beforeEach(() => {
    jest.replaceProperty(Platform, 'OS', 'android');
    signIn(43);
  });
  afterEach(() => jest.restoreAllMocks());

  test('goes to the server once for each user, and never from the welcome page', async () => {
    jest.spyOn(adNetwork, 'getAdvertisingId').mockResolvedValue('device-1');
    setStorageValue('user_id_sent_aaid', 42);
    await track('welcome');
    expect(adNetwork.getAdvertisingId).not.toHaveBeenCalled();
    await track('home');
    await track('home');
    expect(adNetwork.getAdvertisingId).toHaveBeenCalledTimes(1);
    expect(getStorageValue('user_id_sent_aaid')).toBe(43);
    expect(getEvents()).toEqual([['Send Advertising Id', { id: 'device-1' }]]);
  });

  test('is asked for again where the device gave none', async () => {
    await track('home');
    expect(getStorageValue('user_id_sent_aaid')).toBeUndefined();
    expect(getEvents()).toEqual([['Send Advertising Id Error', { error: 'Advertising id is null' }]]);
  });
});

test.each([
  ['asks to add items', '?bookvik&ideas=1,2', '', 1, false],
  ['names no items', '?bookvik', '', 0, false],
  ['waits for the onboarding to end', '?bookvik&ideas=1,2', '{"currentStepIndex":1,"selectedValues":{}}', 0, true],
  ['is an invitation, which others handle', '?bookvik&ideas=1&u=7&h=x', '', 0, true],
])('an install link that %s', (_, query, onboarding, openings, isKept) => {
  const link = `https://go.corvane.example/install${query}`;
  setStorageValue('install_url', link);
  setStorageValue('onboarding_step', onboarding);
  signIn(42);
  renderHook(useCheckInstallViaLink, { wrapper: WithStore });
  expect(navigateToFullScreenLoadingPage).toHaveBeenCalledTimes(openings);
  expect(getStorageValue('install_url')).toBe(isKept ? link : undefined);
});
