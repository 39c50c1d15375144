import { router } from 'expo-router';

import { postLoginAction } from '@/store/profile/profile-actions';
import { store } from '@/store/store';

import { getNavParams } from './nav-params-store';
import {
  navigateToGoBack,
  navigateToPage,
  navigateToPageAsRoot,
  navigationFinishOnboarding,
  onLogout,
} from './page-navigation';
import { setNavigationContainer } from './reset-to-root';
import { ROOT_CONTROLLER } from './root-controller';

jest.mock('expo-router', () => ({
  router: { push: jest.fn(), replace: jest.fn(), dismissAll: jest.fn(), back: jest.fn(), canGoBack: jest.fn() },
}));

const { push, replace, dismissAll, back, canGoBack } = jest.mocked(router);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.runAllTimers());

const queryOf = (route: unknown) => [...new URL(String(route), 'http://app').searchParams];
const isAccepted = (opening: Promise<void>) =>
  opening.then(
    () => true,
    () => false,
  );

test('a route carries the ids and the plain props, the page gets everything, and a token stays out of the address', async () => {
  const props = {
    userId: 42,
    fetchUserBy: 'a b&c',
    openShare: { from: 'x' },
    isNew: false,
    gone: null,
    token: 's3cret',
  };
  await navigateToPage({ pageName: 'bv.UserPage', props, onPageClose: () => {} });

  const [route] = push.mock.calls[0];
  expect(String(route)).toMatch(
    /^\/user-page\?_navId=_nav_\d+_\d+&_closeId=_close_\d+_\d+&userId=42&fetchUserBy=a%20b%26c/,
  );
  expect(queryOf(route).map(([key]) => key)).toEqual(['_navId', '_closeId', 'userId', 'fetchUserBy', 'isNew']);
  expect(getNavParams(queryOf(route)[0][1])?.props).toBe(props);
});

test('a double tap opens one page; another page opens at once, and the same one again after the transition', async () => {
  const open = (pageName: 'bv.UserPage' | 'bv.StoryPage', replace = false) =>
    isAccepted(navigateToPage({ pageName, replace }));

  expect(await open('bv.UserPage')).toBe(true);
  expect(await open('bv.UserPage')).toBe(false);
  expect(await open('bv.UserPage', true)).toBe(false);
  expect(await open('bv.StoryPage')).toBe(true);
  jest.advanceTimersByTime(300);
  expect(await open('bv.UserPage')).toBe(false);
  jest.advanceTimersByTime(100);
  expect(await open('bv.UserPage')).toBe(true);
  expect(push).toHaveBeenCalledTimes(3);
});

test('an error of the router reaches the caller', async () => {
  push.mockImplementationOnce(() => {
    throw new Error('not mounted');
  });
  await expect(navigateToPage({ pageName: 'bv.PathPage' })).rejects.toThrow('not mounted');
});

test('a new root empties every stack first; its props travel as text, a token only in memory', () => {
  const leaf = { routes: [{}] };
  const profile = { index: 2, routes: [{}, {}, {}] };
  const screens = { index: 1, routes: [{ state: leaf }, { state: profile }] };
  const overlays = { index: 0, routes: [{}] };
  setNavigationContainer({ getRootState: () => ({ index: 1, routes: [{ state: screens }, { state: overlays }] }) });

  void navigateToPageAsRoot('bv.WelcomePage', { waitForRemoteConfig: true, onDone: () => {} });
  expect(dismissAll).toHaveBeenCalledTimes(3);
  expect(replace).toHaveBeenLastCalledWith({
    pathname: '/welcome-page',
    params: { name: 'bv.WelcomePage', props: '{"waitForRemoteConfig":true}' },
  });

  void navigateToPageAsRoot('bv.OtpAuthLoadingPage', { email: 'a@b.c', token: 's3cret' });
  expect(JSON.stringify(replace.mock.lastCall)).not.toContain('s3cret');
});

test('going back does nothing on the only page', () => {
  canGoBack.mockReturnValueOnce(false).mockReturnValueOnce(true);
  navigateToGoBack();
  expect(back).not.toHaveBeenCalled();
  navigateToGoBack();
  expect(back).toHaveBeenCalledTimes(1);
});

test('the root controller tells whether the kind of root changed, and keeps the old kind when opening fails', async () => {
  const setRoot = (forceSet?: boolean) => ROOT_CONTROLLER.setRoot({ type: 'welcome-page', forceSet });
  expect(await setRoot()).toBe(false);
  expect(await setRoot()).toBe(true);
  expect(await setRoot(true)).toBe(false);
  expect(replace).toHaveBeenCalledTimes(3);

  replace.mockImplementationOnce(() => {
    throw new Error('not mounted');
  });
  await expect(ROOT_CONTROLLER.setRoot({ type: 'ota-update' })).rejects.toBe(false);
  expect(ROOT_CONTROLLER.currentRootType).toBe('welcome-page');
});

test('onboarding ends on the main screen of whoever is there; signing out ends on the welcome page or stays', () => {
  const getRoots = () => replace.mock.calls.map(([href]) => (href as { pathname: string }).pathname);
  navigationFinishOnboarding();
  store.dispatch(postLoginAction());
  navigationFinishOnboarding();
  expect(getRoots()).toEqual(['/root-page-nsi', '/root-page']);

  onLogout(true);
  expect(store.getState().profile.loggedIn).toBe(false);
  expect(getRoots()).toHaveLength(2);
  onLogout();
  expect(getRoots()).toEqual(['/root-page-nsi', '/root-page', '/welcome-page']);
});
