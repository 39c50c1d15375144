/*
 * Runs the story drawer on top of real navigation, with a fake server in place of the backend. The
 * tests check when a rating goes out, not how the drawer looks: it must wait until the drawer is
 * left, go out at most once, and not at all after a sign-out or without a choice.
 */
import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { router } from 'expo-router';

import { setOverlayController } from '@/foundation/controller-slots';
import { Analytics } from '@/foundation/reports/analytics';
import { navigateToRateStoryDrawer, navigateToSettingsPage } from '@/navigation/navigation';
import { logout } from '@/store/session/logout';
import { store } from '@/store/store';
import { fakeServer } from '@/testing/fake-server';
import { getPlainPages, go, openHome, wait } from '@/testing/open-pages';
import { createStory } from '@/testing/stories';
import { WithStore } from '@/testing/with-store';

import { RateStoryDrawer } from './rate-story-drawer';

jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('@/testing/bottom-sheet'));
jest.mock('@corvane/platform/lottie', () => ({ LottieView: () => null }));

const story = createStory(3);
const logEvent = jest.spyOn(Analytics, 'logEvent');

const RateStoryScreen = (props: { story: typeof story }) => (
  <WithStore>
    <RateStoryDrawer {...props} />
  </WithStore>
);

beforeEach(() => {
  jest.useFakeTimers();
  logEvent.mockClear();
});
afterEach(() => {
  cleanup();
  jest.useRealTimers();
});

/**
 * Settings is opened first, so that the tests can tell closing the drawer from going back too far:
 * `Home` and `Settings` must remain.
 */
async function openDrawer(status = 200) {
  const server = fakeServer({ 'POST /v1/story/3/rate/': () => ({ status }) });
  await openHome({ 'bv.RateStoryDrawer': RateStoryScreen });
  await go(() => navigateToSettingsPage());
  await go(() => navigateToRateStoryDrawer({ props: { story } }));
  // Read anew at each call. Other requests add nothing to the list, and a rating without a body
  // would make `JSON.parse` throw.
  return () => server.requests.flatMap(({ name, body }) => (name.endsWith('/rate/') ? JSON.parse(body ?? '') : []));
}

async function press(role: 'radio' | 'checkbox' | 'button', name: string) {
  fireEvent.click(screen.getByRole(role, { name }));
  await wait(300);
}

/**
 * Changes its mind from 2 to 4 stars after ticking two labels. Of these, only `confusing` is
 * expected in the rating that is sent.
 */
async function rate() {
  await press('radio', '2 of 5');
  await press('checkbox', 'Confusing');
  await press('checkbox', 'Rushed');
  await press('radio', '4 of 5');
}

test.each([
  ['the sheet', () => fireEvent.click(screen.getByRole('button', { name: 'Close' })), true],
  ['the browser’s Back', () => router.back(), true],
  ['a sign-out', () => [store.dispatch(logout()), router.back()], false],
])('%s ends the drawer, and the rating is sent at most once', async (_, leave, isSent) => {
  const getRatings = await openDrawer();
  await rate();
  // Nothing may be sent yet, as the reader could still change the answer.
  expect(getRatings()).toEqual([]);
  await act(async () => void leave());
  await wait(2000);
  expect(getPlainPages()).toEqual(['Home', 'Settings']);
  expect(getRatings()).toEqual(isSent ? [{ rating: 4, labels: ['confusing'] }] : []);
  const ratings = logEvent.mock.calls.filter(([name]) => name === 'Rate Story').map(([, properties]) => properties);
  const properties = { storyId: 3, storyTitle: 'Story 3', rating: 4, tags: ['confusing'], additionalComments: '' };
  expect(ratings).toEqual(isSent ? [properties] : []);
});

test('a rating that the server refuses is told, though the reader was thanked', async () => {
  // Only `showToast` is supplied; the cast lets this partial controller pass the type check.
  const showToast = jest.fn();
  setOverlayController({ showToast } as never);
  await openDrawer(500);
  await rate();
  await go(() => router.back());
  expect(showToast).toHaveBeenCalledTimes(1);
});

// No star is chosen here, so leaving must not send an empty rating.
test('whoever answers later sends nothing', async () => {
  const getRatings = await openDrawer();
  await press('button', 'Ask later');
  await wait(2000);
  expect(getPlainPages()).toEqual(['Home', 'Settings']);
  expect(getRatings()).toEqual([]);
});
