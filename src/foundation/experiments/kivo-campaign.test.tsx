import { act, renderHook } from '@testing-library/react';

import { setStorageValue, storage } from '../storage/storage';
import { DEV_OPERATION_KIVO_BANNER_KEY, useOperationKivoBanner, useOperationKivoConfig } from './kivo-campaign';
import { DEFAULT_KIVO_BANNER, FETCH_REMOTE_CONFIG_CONTROLLER, remoteConfig } from './remote-config';

const serviceAnswers = (remote: object) => {
  globalThis.fetch = async () => ({ ok: true, json: async () => remote }) as Response;
};

beforeEach(async () => {
  storage.clearAll();
  serviceAnswers({});
  await remoteConfig.fetchAndActivate();
  FETCH_REMOTE_CONFIG_CONTROLLER.remoteValues = undefined;
});

const { title, imageUrl } = DEFAULT_KIVO_BANNER;
const own = JSON.stringify({ title: 'Medea', showFlame: 'true', label: null, ctaLabel: 'Look', onPress: 'x' });

test.each<[remote: object, normal: object | null, forced: object]>([
  [{ operation_kivo_banner: own }, null, { title, imageUrl }],
  [{ operation_kivo_enabled: true }, DEFAULT_KIVO_BANNER, DEFAULT_KIVO_BANNER],
  [
    { operation_kivo_enabled: true, operation_kivo_banner: own },
    { title: 'Medea', ctaLabel: 'Look' },
    { title: 'Medea', ctaLabel: 'Look' },
  ],
  [{ operation_kivo_enabled: true, operation_kivo_banner: '{"title":""}' }, null, { title, imageUrl }],
  [{ operation_kivo_enabled: true, operation_kivo_banner: 'Medea' }, null, { title, imageUrl }],
])('with %j the home feed shows %j, and to developers %j', async (remote, normal, forced) => {
  serviceAnswers(remote);
  const { result } = renderHook(useOperationKivoBanner);
  expect(result.current).toBeNull();
  await act(async () => {});
  expect(result.current).toEqual(normal);
  act(() => storage.set(DEV_OPERATION_KIVO_BANNER_KEY, true));
  expect(result.current).toEqual(forced);
});

test.each([
  ['brenvik', 'meldra-email', true],
  ['sarnoth', 'meldra-mid-content', true],
  ['velquar', 'meldra-email', false],
  ['brenvik', 'apps-tab', false],
  ['brenvik', undefined, false],
])('an installation from %s, %s, found while the welcome page is open', async (app, location, qualifies) => {
  globalThis.fetch = () => Promise.reject(new TypeError('Failed to fetch'));
  const { result } = renderHook(useOperationKivoConfig);
  await act(async () => {});
  expect(result.current).toEqual({ enabled: false, qualifiesForWelcome: false });
  act(() => {
    setStorageValue('source_app_install', app);
    setStorageValue('source_app_location', location);
  });
  expect(result.current.qualifiesForWelcome).toBe(qualifies);
});
