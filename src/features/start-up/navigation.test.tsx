import { act, cleanup, render } from '@testing-library/react';
import { ExpoRoot, router } from 'expo-router';

import type { PageName } from '@/foundation/page-names';
import {
  navigateToAlertPage,
  navigateToConfirmationDrawer,
  navigateToDeleteAccountPage,
  navigateToGoBack,
  navigateToPageAsRoot,
  navigateToSettingsPage,
  navigateToStoryPage,
  navigateToUserFriendsPage,
  navigateToUserPage,
} from '@/navigation/navigation';

import { RootStack } from './root-stack';

// The app's own route files in the real router, with pages that only remember their props.
const mockProps: Partial<Record<PageName, Record<string, unknown>>> = {};

jest.mock('@/navigation/registry', () => ({
  PAGE_TO_COMPONENT_MAPPER: new Proxy(
    {},
    {
      get: (_, pageName: PageName) => (props: Record<string, unknown>) => {
        mockProps[pageName] = props;
        return <p>{pageName}</p>;
      },
    },
  ),
}));

const ROUTES = `${process.cwd()}/src/routes`;
const files = jest.requireActual<{ readdirSync(path: string, options: { recursive: true }): string[] }>('node:fs');
const keys = files
  .readdirSync(ROUTES, { recursive: true })
  .flatMap((file) => (file.endsWith('.tsx') ? [`./${file}`] : []));

function loadRoute(key: string) {
  if (key === './_layout.tsx') return { default: RootStack, unstable_settings: { anchor: 'index' } };
  if (key === './index.tsx') return { default: () => null };
  return jest.requireActual(`${ROUTES}/${key}`);
}
const routes = Object.assign(loadRoute, { keys: () => keys, resolve: (key: string) => key, id: 'routes' });

const getOpenPages = () => [...document.querySelectorAll('p')].map((page) => page.textContent);
const navigateWith = (...steps: (() => unknown)[]) => act(async () => steps.forEach((step) => step()));

beforeAll(() => {
  const nothing = () => {};
  const query = { matches: false, addListener: nothing, removeListener: nothing, addEventListener: nothing };
  Object.assign(globalThis, {
    matchMedia: () => query,
    ResizeObserver: function ResizeObserver() {
      return { observe: nothing, unobserve: nothing, disconnect: nothing };
    },
  });
});

beforeEach(async () => {
  render(<ExpoRoot context={routes} />);
  await navigateWith(() => navigateToPageAsRoot('bv.RootPage'));
});
afterEach(async () => {
  cleanup();
  // The browser steps back in its own time, and the next test's app would follow it.
  await new Promise((resolve) => setTimeout(resolve, 50));
  history.replaceState(null, '', '/');
});

test('a page that another one of its group covers stays open, with the very props it was given', async () => {
  const props = { userId: 7, story: { title: 'Rome' }, onDone: () => {} };
  const onPageClose = jest.fn();
  await navigateWith(() => navigateToUserPage({ props, onPageClose }));
  await navigateWith(() => navigateToUserFriendsPage({}));
  expect(getOpenPages()).toEqual(['bv.RootPage', 'bv.UserPage', 'bv.UserFriendsPage']);
  expect(mockProps['bv.UserPage']).toEqual({ ...props, onPageClose: expect.any(Function) });
  expect(mockProps['bv.UserPage']?.story).toBe(props.story);

  await navigateWith(navigateToGoBack);
  expect(onPageClose).not.toHaveBeenCalled();
  await navigateWith(navigateToGoBack);
  expect(onPageClose).toHaveBeenCalledTimes(1);
  expect(getOpenPages()).toEqual(['bv.RootPage']);
});

test('a new root is the only page, whatever was open, and a page opened right afterwards lies on top of it', async () => {
  const onPageClose = jest.fn();
  await navigateWith(() => navigateToSettingsPage({ onPageClose }));
  await navigateWith(() => navigateToDeleteAccountPage({ onPageClose }));
  await navigateWith(() => navigateToConfirmationDrawer({ onPageClose }));
  await navigateWith(() => navigateToAlertPage({ onPageClose }));
  expect(getOpenPages()).toHaveLength(5);

  await navigateWith(
    () => navigateToPageAsRoot('bv.WelcomePage', { waitForRemoteConfig: true }),
    () => navigateToStoryPage({}),
  );
  expect(getOpenPages()).toEqual(['bv.WelcomePage', 'bv.StoryPage']);
  expect(mockProps['bv.WelcomePage']).toEqual({ waitForRemoteConfig: true });
  expect(onPageClose).toHaveBeenCalledTimes(4);

  await navigateWith(navigateToGoBack);
  expect(getOpenPages()).toEqual(['bv.WelcomePage']);
  expect(router.canGoBack()).toBe(false);
});

test.each([
  ['beside the page on top', [navigateToUserPage]],
  ['in another group', [navigateToAlertPage]],
  ['in several groups', [navigateToUserPage, navigateToStoryPage, navigateToAlertPage, navigateToConfirmationDrawer]],
])('a new root is the only page even if pages were opened %s in the same moment', async (_, openers) => {
  jest.spyOn(console, 'error').mockImplementation(); // told of a step that found nothing to close
  await navigateWith(() => navigateToUserFriendsPage({}));
  await navigateWith(...openers.map((open) => () => open({})), () => navigateToPageAsRoot('bv.WelcomePage'));
  expect(getOpenPages()).toEqual(['bv.WelcomePage']);
  expect(router.canGoBack()).toBe(false);
});

test.each([
  ['a drawer that a page had opened closes', '/confirmation-drawer?_navId=_nav_3_1&title=Exit', []],
  ['a page stays', '/story-page?_navId=_nav_3_1&storyId=3', ['bv.StoryPage']],
])('when a browser brings back its last address, %s', async (_case, address, pages) => {
  cleanup();
  await new Promise((resolve) => setTimeout(resolve, 50));
  history.replaceState(null, '', address);
  await act(async () => void render(<ExpoRoot context={routes} location={new URL(address, location.href)} />));
  await act(async () => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(getOpenPages()).toEqual(pages);
});
