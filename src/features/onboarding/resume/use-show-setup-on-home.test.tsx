import { act, renderHook } from '@testing-library/react';

import { setStorageValue, storage } from '@/foundation/storage/storage';
import { HISTORICAL_FIGURES } from '@/store/onboarding/historical-figures';
import { SETUP_STORY_PICK_CONTROLLER } from '@/store/onboarding/setup-story-pick-controller';
import { saveOnboardingStateToMMKV } from '@/store/onboarding/stored-funnel';
import { fetchCurrentProfileInfo } from '@/store/session/session-thunks';
import { store } from '@/store/store';
import { CURRENT_USER, fakeServer, READER } from '@/testing/fake-server';
import { setPageFocus } from '@/testing/page-focus';
import { WithStore } from '@/testing/with-store';

import { useShowSetupNSIOnHome, useShowSetupOnHome } from './use-show-setup-on-home';

jest.mock('expo-router', () => jest.requireActual('@/testing/page-focus'));
jest.mock('@/navigation/navigation', () => ({
  navigateToOnboardingPage: () => mockOpened.push('onboarding'),
  navigateToSetupMascotNSIPage: ({ props }: { props: { initialScene: string } }) => mockOpened.push(props.initialScene),
  navigateToSetupWebFunnelUsersPage: () => mockOpened.push('web funnel'),
  navigateToStoryPage: ({ props }: { props: { storyId: number } }) => mockOpened.push(`story ${props.storyId}`),
}));
const mockOpened: string[] = [];

const fetchProfile = () => act(async () => store.dispatch(fetchCurrentProfileInfo()));
const openMainScreen = () => act(async () => void renderHook(useShowSetupOnHome, { wrapper: WithStore }));

function remember({ onboarding = false, scene = '', web = false, guide = false }) {
  storage.clearAll();
  if (onboarding) saveOnboardingStateToMMKV({ currentStepIndex: 3, selectedValues: {} });
  setStorageValue('nsi_progressive_onboarding_step', scene);
  setStorageValue('opened_from_web_funnel', web);
  SETUP_STORY_PICK_CONTROLLER.resetSetupStoryPick();
  if (guide) SETUP_STORY_PICK_CONTROLLER.setSetupChosenCharacter(HISTORICAL_FIGURES[0]);
}

beforeEach(() => void (mockOpened.length = 0));

test.each([
  [true, {}, []],
  [true, { onboarding: true, scene: 'age-mascot', guide: true }, ['onboarding']],
  [true, { scene: 'age-mascot', guide: true }, ['age-mascot']],
  [true, { scene: 'an-old-scene', web: true, guide: true }, ['story 25']],
  [false, {}, ['onboarding']],
  [false, { onboarding: true }, ['onboarding']],
  [false, { web: true, guide: true }, ['web funnel']],
  [false, { scene: 'age-mascot', web: true }, ['age-mascot']],
])('onboarded: %j, remembered: %j. That opens %j, once', async (did_onboarding, memory, opened) => {
  const { requests } = fakeServer({
    ...READER,
    'GET /v1/current/': () => ({ body: { ...CURRENT_USER, did_onboarding } }),
  });
  remember(memory);
  await fetchProfile();
  await openMainScreen();
  await fetchProfile();
  expect(mockOpened).toEqual(opened);
  const marks = requests.filter(({ name, body }) => name === 'PATCH /v1/user/7/' && body?.includes('did_onboarding'));
  expect(marks).toHaveLength(did_onboarding ? 0 : 1);

  // A mark of the web funnel speaks of one account only, and a guide's story opens once.
  mockOpened.length = 0;
  setStorageValue('nsi_progressive_onboarding_step', undefined);
  saveOnboardingStateToMMKV({ currentStepIndex: 0, selectedValues: {} });
  await openMainScreen();
  expect(mockOpened).toEqual(['onboarding']);
});

test('whoever comes from the web site gets the short setup again after a start that the server took no note of', async () => {
  fakeServer({
    ...READER,
    'GET /v1/current/': () => ({ body: { ...CURRENT_USER, did_onboarding: false } }),
    'PATCH /v1/user/7/': () => ({ status: 503 }),
  });
  remember({ web: true });
  await fetchProfile();
  for (const _start of [1, 2]) await openMainScreen();
  expect(mockOpened).toEqual(['web funnel', 'web funnel']);
});

test('nothing opens over another page: a profile that comes late waits until the main screen is back', async () => {
  fakeServer({ 'GET /v1/current/': () => ({ status: 503 }) });
  remember({});
  await fetchProfile();
  await openMainScreen();
  setPageFocus(false);
  fakeServer({ ...READER, 'GET /v1/current/': () => ({ body: { ...CURRENT_USER, did_onboarding: false } }) });
  await fetchProfile();
  expect(mockOpened).toEqual([]);
  await act(async () => setPageFocus(true));
  expect(mockOpened).toEqual(['onboarding']);
});

test.each([
  ['age-mascot', 'stays', ['age-mascot']],
  ['age-mascot', 'goes at once', []],
  ['an-old-scene', 'stays', []],
])('without an account, after the scene %s and on a main screen that %s, %j opens', (scene, fate, opened) => {
  jest.useFakeTimers();
  remember({ scene });
  const { unmount } = renderHook(useShowSetupNSIOnHome);
  if (fate !== 'stays') unmount();
  jest.advanceTimersByTime(100);
  expect(mockOpened).toEqual(opened);
  jest.useRealTimers();
});
