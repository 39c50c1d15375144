import { clearServiceCalls, getServiceCalls } from '@corvane/platform/service-calls';
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import type { Ref } from 'react';

import { TRACK_PLAYER_SOUND_SESSION_STATE_CONTROLLER as narrationSession } from '@/audio/narration/narration-session';
import { type RootTab, tabBarController } from '@/foundation/controller-slots';
import { setStorageValue, storage } from '@/foundation/storage/storage';
import { setPageFocus } from '@/testing/page-focus';
import { WithStore } from '@/testing/with-store';
import type { RootSceneHandle } from '@/ui/root-tabs/root-scene-handle';

import { CONSUMING_QUEUES_CONTROLLER } from '../streak/consuming-queues-controller';
import { RootPage, RootPageNSI, type RootPageProps } from './root-page';

jest.mock('expo-router', () => jest.requireActual('@/testing/page-focus'));
jest.mock('@/navigation/navigation', () => ({}));
jest.mock('@/navigation/navigation-restriction', () => ({ useRestrictNavigation: () => {} }));
jest.mock('@/navigation/page-stack/use-pages-race-conditions', () => ({
  usePagesRaceConditions: () => {},
  usePageRaceConditions: () => {},
}));

const mockReports: string[] = [];
jest.mock('./root-scene', () => ({
  RootScene({ tab, ref }: { tab: RootTab; ref: Ref<RootSceneHandle> }) {
    jest.requireActual<typeof import('react')>('react').useImperativeHandle(ref, () => ({
      onSceneEntered: () => mockReports.push(`enter ${tab}`),
      onSceneExited: () => mockReports.push(`leave ${tab}`),
      onSceneReselected: () => mockReports.push(`again ${tab}`),
    }));
    return <p>{tab} scene</p>;
  },
}));

const renderPage = (props: RootPageProps = {}) => render(<RootPage {...props} />, { wrapper: WithStore });
const press = (tab: RootTab) =>
  act(async () => {
    fireEvent.click(screen.getByTestId(`bottom-tab-item-${tab}`));
    await jest.advanceTimersByTimeAsync(200);
  });
const getTabEvents = () =>
  getServiceCalls('product-analytics').flatMap(({ values: [name, properties] }) =>
    name === 'Change Navigation Tab' ? [properties] : [],
  );

function leaveAndReturn() {
  const visibility = jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  visibility.mockRestore();
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
}

beforeEach(() => {
  jest.useFakeTimers();
  storage.clearAll();
  clearServiceCalls();
  mockReports.length = 0;
});
afterEach(cleanup);

test('a version that is ruled out shows only that, and starts nothing', () => {
  setStorageValue('minimum_app_version', '999.0.0');
  setStorageValue('is_force_app_update_enabled', true);
  renderPage();
  expect(screen.queryByTestId('bv.RootPage')).toBeNull();
  expect(tabBarController.changeTab).toBeUndefined();
});

test.each([
  ['at once', 0],
  ['at the next return to the app', 1],
])('a version that was ruled out by mistake is let in again %s', async (_case, refusals) => {
  const reply = jest.fn(() => ({ ok: true, json: async () => ({ is_force_app_update_enabled: false }) }) as Response);
  for (let count = 0; count < refusals; count++) reply.mockReturnValueOnce({ ok: false, status: 503 } as Response);
  globalThis.fetch = async () => reply();
  setStorageValue('minimum_app_version', '999.0.0');
  setStorageValue('is_force_app_update_enabled', true);
  renderPage();
  await act(async () => jest.advanceTimersByTimeAsync(100));
  if (refusals > 0) {
    expect(screen.queryByTestId('bv.RootPage')).toBeNull();
    leaveAndReturn();
    await act(async () => jest.advanceTimersByTimeAsync(100));
  }
  expect(screen.getByTestId('bv.RootPage')).toBeTruthy();
});

test.each([
  ['with', RootPage],
  ['without', RootPageNSI],
])('a narration hears that the app was left, %s an account', (_case, Page) => {
  const observer = jest.fn();
  narrationSession.addPlayerPlaybackLocationObserver(observer);
  render(<Page />, { wrapper: WithStore });
  leaveAndReturn();
  expect(observer.mock.calls).toEqual([['background'], ['foreground']]);
  narrationSession.removePlayerPlaybackLocationObserver(observer);
});

test('tabs are built when they are first shown, hear of every change, and log it once', async () => {
  renderPage({ initialTab: 'battle' });
  expect(screen.getByText('battle scene')).toBeTruthy();
  expect(screen.queryByText('home scene')).toBeNull();

  await press('battle');
  expect(getTabEvents()).toEqual([]);
  await press('home');
  await press('profile');
  act(() => tabBarController.changeTab?.('battle'));
  act(() => tabBarController.changeTab?.('nowhere' as RootTab));
  expect(screen.getAllByText(/scene$/)).toHaveLength(3);
  expect(mockReports).toEqual(['again battle', 'leave battle', 'leave home', 'enter battle', 'leave profile']);
  expect(getTabEvents()).toEqual(['home', 'profile', 'battle'].map((tabName) => ({ navigationType: '2', tabName })));

  cleanup();
  expect(tabBarController.changeTab).toBeUndefined();
});

test('celebrations wait until the main screen has been in view for a second', () => {
  const consume = jest.fn();
  CONSUMING_QUEUES_CONTROLLER.consume = consume;
  renderPage();
  act(() => jest.advanceTimersByTime(900));
  setPageFocus(false);
  act(() => jest.advanceTimersByTime(2000));
  setPageFocus(true);
  act(() => jest.advanceTimersByTime(999));
  expect(consume).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1));
  expect(consume.mock.calls).toEqual([[['streak-challenge', 'celebrations']]]);
});
