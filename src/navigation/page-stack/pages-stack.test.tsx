import { act, cleanup, render, renderHook } from '@testing-library/react';

import { addPageToNavigation } from '../page-navigation';
import { PAGES_STACK_CONTROLLER, addStackEntry } from './pages-stack';
import { PagesStackWrapper } from './pages-stack-wrapper';
import { RACE_CONDITIONS_CONTENT, RACE_CONDITIONS_CONTROLLER } from './race-conditions';
import { usePageRaceConditions, usePagesRaceConditions } from './use-pages-race-conditions';

jest.mock('../page-navigation', () => ({ addPageToNavigation: jest.fn(), navigateToGoBack: jest.fn() }));

const put = (pageName: string, props = {}) => addStackEntry({ pageName, props }) ?? (() => {});

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  PAGES_STACK_CONTROLLER.stack = [];
  RACE_CONDITIONS_CONTENT.stack = [];
});
afterEach(cleanup);

test.each([
  ['nothing on top', undefined, {}, 'bv.UserPage', { userId: 7 }, { isRestricted: false }],
  [
    'the same user',
    'bv.UserPage',
    { userId: 7 },
    'bv.UserPage',
    { userId: 7 },
    { isRestricted: true, behavior: 'shake' },
  ],
  ['another user', 'bv.UserPage', { userId: 7 }, 'bv.UserPage', { userId: 8 }, { isRestricted: false }],
  ['an id against a name', 'bv.UserPage', { userId: 7 }, 'bv.UserPage', { username: '7' }, { isRestricted: false }],
  ['another page', 'bv.PathPage', {}, 'bv.UserPage', {}, { isRestricted: false }],
  ['the same marker', 'bv.OnboardingMutexPage', {}, 'bv.OnboardingMutexPage', {}, { isRestricted: true }],
])('opening a page over %s', (_, top, topProps, next, nextProps, answer) => {
  if (top) put(top, topProps);
  expect(PAGES_STACK_CONTROLLER.isPageRestricted(next, nextProps)).toEqual(answer);
});

test('markers stay above pages, and the overlays for toasts are no pages', () => {
  PAGES_STACK_CONTROLLER.mutex.lock({ name: 'bv.OnboardingMutexPage' });
  put('bv.RootPage');
  put('bv.ToastsOverlay');
  expect(PAGES_STACK_CONTROLLER.stack.map(({ pageName }) => pageName)).toEqual([
    'bv.RootPage',
    'bv.OnboardingMutexPage',
  ]);
  expect(PAGES_STACK_CONTROLLER.isRootFocused()).toBe(true);
  PAGES_STACK_CONTROLLER.mutex.unlock();
  expect(PAGES_STACK_CONTROLLER.stack).toHaveLength(1);
});

test('a page is on the stack while the wrapper is mounted', () => {
  const { unmount } = render(<PagesStackWrapper pageName="bv.PathPage" Component={() => null} pathId={3} />);
  expect(PAGES_STACK_CONTROLLER.getPageEntry('bv.PathPage')?.props).toEqual({ pathId: 3 });
  unmount();
  expect(PAGES_STACK_CONTROLLER.stack).toEqual([]);
});

test('a page that has to wait is sent again once the stack lets it, the newest first', () => {
  renderHook(usePagesRaceConditions);
  const remove = put('bv.AllowToTrackPage');
  const request = (pageName: 'bv.AllowNotificationsPage' | 'bv.InAppAnnouncementsPage', props = {}) => {
    const waiting = { pageName, props };
    return RACE_CONDITIONS_CONTROLLER.isPageInRaceCondition(waiting) ? waiting : undefined;
  };

  expect(request('bv.InAppAnnouncementsPage')).toBeUndefined();
  request('bv.AllowNotificationsPage');
  request('bv.AllowNotificationsPage');
  const newest = request('bv.AllowNotificationsPage', { from: 'home' });
  expect(RACE_CONDITIONS_CONTENT.stack).toHaveLength(2);

  remove();
  expect(addPageToNavigation).not.toHaveBeenCalled();
  jest.runAllTimers();
  expect(jest.mocked(addPageToNavigation).mock.calls).toEqual([[newest]]);
  expect(RACE_CONDITIONS_CONTENT.stack).toHaveLength(1);
});

test('a page that is exempt makes nobody wait', () => {
  put('bv.OldUsersProgressiveOnboardingPage');
  expect(RACE_CONDITIONS_CONTROLLER.isPageInRaceCondition({ pageName: 'bv.AllowToTrackPage' })).toBe(false);
});

test('the waiting callback runs once: when enabled and free to open', () => {
  const remove = put('bv.ChangeAppIconAlert');
  const onSuccess = jest.fn();
  const { rerender } = renderHook(
    ({ enabled }) => usePageRaceConditions({ pageName: 'bv.InAppAnnouncementsPage', onSuccess, enabled }),
    { initialProps: { enabled: false } },
  );
  rerender({ enabled: true });
  expect(onSuccess).not.toHaveBeenCalled();
  act(remove);
  rerender({ enabled: false });
  rerender({ enabled: true });
  expect(onSuccess).toHaveBeenCalledTimes(1);
});
