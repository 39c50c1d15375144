import { clearServiceCalls, getServiceCalls } from '@corvane/platform/service-calls';
import { getTrackingStatus } from '@corvane/platform/tracking';
import { updateService } from '@corvane/platform/updates';
import { router } from 'expo-router';

import { API_CONTROLLER } from '@/api/api-controller';
import { APP_KEYS } from '@/foundation/build/app-keys';
import { changeHasSkippedWelcome } from '@/foundation/storage/nsi-object';
import { getNavParams } from '@/navigation/nav-params-store';
import { pendingRootProps } from '@/navigation/pending-root-props';
import { ROOT_CONTROLLER } from '@/navigation/root-controller';

import { checkJotUrlLogin } from './sign-in-link-check';
import { type StartRoute, startRouting } from './start-routing';

jest.mock('expo-router', () => ({ router: { replace: jest.fn(), dismissAll: jest.fn() } }));
jest.mock('@corvane/platform/updates', () => ({ updateService: { isEnabled: true, check: jest.fn() } }));
jest.mock('@corvane/platform/tracking', () => ({ getTrackingStatus: jest.fn() }));
jest.mock('./sign-in-link-check', () => ({ checkJotUrlLogin: jest.fn() }));

const signInRoute = {
  screen: 'bv.OtpAuthLoadingPage' as const,
  params: { email: 'ada@rome.example', token: '123456', linkType: 'joturl' as const },
};

const after = <Answer>(milliseconds: number, answer: Answer) =>
  new Promise<Answer>((resolve) => setTimeout(() => resolve(answer), milliseconds));

async function start({ link = {}, updateAfter = Infinity, cancelAfter = Infinity } = {}) {
  const routes: StartRoute[] = [];
  jest.mocked(checkJotUrlLogin).mockReturnValue(after(100, link));
  jest.mocked(updateService.check).mockReturnValue(after(Math.min(updateAfter, 9000), { isAvailable: true }));
  const cancel = startRouting((route) => routes.push(route));
  await jest.advanceTimersByTimeAsync(Math.min(cancelAfter, 9999));
  cancel();
  await jest.runAllTimersAsync();
  return routes;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  ROOT_CONTROLLER.currentRootType = undefined;
  changeHasSkippedWelcome(false);
  API_CONTROLLER.deleteAuthToken();
});

test.each([
  ['nobody', undefined, false, 'bv.WelcomePage'],
  ['nobody, after the welcome was skipped', undefined, true, 'bv.RootPageNSI'],
  ['the anonymous token', APP_KEYS.API_TOKEN, false, 'bv.WelcomePage'],
  ['a user', 'token of a user', true, 'bv.RootPage'],
])('%s: the first page is right, and only a user signs in', async (_, token, hasSkipped, name) => {
  if (token) API_CONTROLLER.setAuthToken(token);
  changeHasSkippedWelcome(hasSkipped);
  const [route, ...more] = await start();
  expect(route.href.params).toEqual({ name });
  expect(Boolean(route.pendingAction)).toBe(name === 'bv.RootPage');
  expect(more).toEqual([]);
});

test('a sign-in link wins over a stored token, and its own token stays out of the route', async () => {
  API_CONTROLLER.setAuthToken('token of a user');
  const [{ href, pendingAction }] = await start({ link: { initialRoute: signInRoute } });
  expect(href.pathname).toBe('/otp-auth-loading-page');
  expect(JSON.stringify(href)).not.toContain('123456');
  expect(getNavParams('_navId' in href.params ? href.params._navId : '')?.props).toEqual(signInRoute.params);
  expect(pendingAction).toBeUndefined();
});

test('an update that is found in time comes before everything else', async () => {
  API_CONTROLLER.setAuthToken('token of a user');
  const routes = await start({ updateAfter: 50, link: { initialRoute: signInRoute } });
  expect(routes).toEqual([{ href: { pathname: '/ota-update-page', params: { name: 'bv.OtaUpdatePage' } } }]);
  expect(ROOT_CONTROLLER.currentRootType).toBe('ota-update');
  expect(pendingRootProps.consumeOtaUpdate()).toEqual({ trigger: 'boot', checkLatencyMs: 50 });
  expect(router.replace).not.toHaveBeenCalled();
});

test.each([
  ['late, the update page takes the place of the first page', 400, 1],
  ['too late, the first page stays', 2600, 0],
])('an update is found %s', async (_, updateAfter, changes) => {
  const [route] = await start({ updateAfter });
  expect(route.href.pathname).toBe('/welcome-page');
  expect(router.replace).toHaveBeenCalledTimes(changes);
});

test('the update page that has found nothing new does not open again', async () => {
  ROOT_CONTROLLER.currentRootType = 'ota-update';
  const routes = [...(await start({ updateAfter: 50 })), ...(await start({ updateAfter: 400 }))];
  expect(routes.map(({ href }) => href.pathname)).toEqual(['/welcome-page', '/welcome-page']);
  expect(router.replace).not.toHaveBeenCalled();
});

test.each([
  ['granted', async () => 'granted' as const, [['setTrackingAllowed', true]]],
  ['denied', async () => 'denied' as const, [['setTrackingAllowed', false]]],
  ['unreadable', () => Promise.reject(new Error('no answer')), []],
])('the ad network hears of the start after the tracking permission, be it %s', async (_, readStatus, permission) => {
  jest.mocked(getTrackingStatus).mockImplementation(readStatus);
  clearServiceCalls();
  await start();
  expect(getServiceCalls('ad-network').map(({ operation, values }) => [operation, values[0]])).toEqual([
    ...permission,
    ['logEvent', 'fb_mobile_content_view'],
    ['logEvent', 'opened_app'],
  ]);
});

test('a start page that has gone chooses nothing', async () => {
  expect(await start({ cancelAfter: 50 })).toEqual([]);
});
