import { fireEvent, render, screen } from '@testing-library/react';

import { setExperimentRealVariant } from '@/foundation/experiments/experiments';
import { storage } from '@/foundation/storage/storage';
import { login, logout } from '@/store/session/session-thunks';
import { store } from '@/store/store';
import { pass } from '@/testing/clock-and-chance';
import { CURRENT_USER, fakeServer, READER } from '@/testing/fake-server';
import { WithStore } from '@/testing/with-store';

import { SetupWebFunnelPageWrapper } from './setup-web-funnel-page';

jest.mock('@/navigation/reset-to-root', () => ({
  resetToRoot: ({ params }: { params: { name: string } }) => mockOpened.push(params.name),
}));
jest.mock('@/navigation/page-openers', () => ({
  navigateToStoryPage: ({ props }: { props: { storyId: number } }) => mockOpened.push(`story ${props.storyId}`),
}));
jest.mock('@corvane/platform/store-review', () => ({ canRequestReview: () => mockAskStore() }));
const mockOpened: string[] = [];
const mockAskStore = jest.fn(() => new Promise(() => {}));

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(logout());
  storage.clearAll();
  mockOpened.length = 0;
});
afterEach(() => jest.useRealTimers());

const openSetup = () => render(<SetupWebFunnelPageWrapper />, { wrapper: WithStore });

/** Without a pause, it is the second tap of a double tap. */
async function press(text: string, { pause = 400 } = {}) {
  await pass(pause);
  fireEvent.click(screen.getByText(text));
  await pass(100);
}

async function chooseGuide() {
  await press('CONTINUE');
  await press('CONTINUE');
  await press('CHOOSE');
  await pass(3100);
}

const onboarded = { ...CURRENT_USER, did_onboarding: true };
const signOut = () => void store.dispatch(logout());

test.each([
  ['has come', () => ({ body: onboarded }), 0, ['bv.RootPage']],
  ['says that the onboarding is still due', () => ({ body: CURRENT_USER }), 0, ['bv.RootPage']],
  ['can’t be had', () => ({ status: 503 }), 0, ['bv.RootPage', 'story 25']],
  ['hangs', () => new Promise<object>(() => {}), 3000, ['bv.RootPage', 'story 25']],
  ['is refused, which signs out', () => (signOut(), { status: 403 }), 3000, []],
])('at the end the profile %s: one way out', async (_what, reply, waitingTime, opened) => {
  const server = fakeServer({ ...READER, 'GET /v1/current/': () => ({ body: onboarded }) });
  await store.dispatch(login({ token: 'access-1' }));
  await pass(100);
  openSetup();
  await chooseGuide();
  server.requests.length = 0;
  fakeServer({ ...READER, 'GET /v1/current/': reply });

  await press('CONTINUE');
  if (waitingTime) {
    expect(mockOpened).toEqual([]);
    await press('CONTINUE');
    await pass(waitingTime);
  }
  await pass(5000);
  expect(mockOpened).toEqual(opened);
  if (opened.length > 0) expect(store.getState().profile.didOnboarding).toBe(true);
});

test('without an account the last scene leads straight to the main screen', async () => {
  const { requests } = fakeServer({});
  openSetup();
  await chooseGuide();
  await press('CONTINUE');
  await press('CONTINUE', { pause: 0 });
  expect(mockOpened).toEqual(['bv.RootPageNSI']);
  expect(requests).toEqual([]);
});

test('a double tap doesn’t pass by the choice of a guide', async () => {
  fakeServer({});
  openSetup();
  await press('CONTINUE');
  await press('CONTINUE');
  await press('CONTINUE', { pause: 0 });
  await press('CONTINUE');
  await pass(5000);
  expect(screen.getByText('CHOOSE')).toBeDefined();
});

test('a store that never answers the request for a review holds nobody up', async () => {
  fakeServer({});
  setExperimentRealVariant('ask_in_app_rate_after_user_review_short_onboarding', true);
  openSetup();
  await chooseGuide();
  expect(mockAskStore).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('History time, when?')).toBeNull();
  await pass(10_000);
  expect(screen.getByText('History time, when?')).toBeDefined();
});
