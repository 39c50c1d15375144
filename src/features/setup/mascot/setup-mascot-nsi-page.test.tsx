import { clearServiceCalls, getServiceCalls } from '@corvane/platform/service-calls';
import { fireEvent, render, screen } from '@testing-library/react';

import { NotificationService } from '@/api/notification-service';
import { NSI_OBJECT_CONTROLLER, resetNSIObject } from '@/foundation/storage/nsi-object';
import { getStorageValue, setStorageValue, storage } from '@/foundation/storage/storage';
import { login, logout } from '@/store/session/session-thunks';
import { store } from '@/store/store';
import { pass } from '@/testing/clock-and-chance';
import { fakeServer, READER } from '@/testing/fake-server';
import { WithStore } from '@/testing/with-store';

import type { SetupMascotScene } from './setup-mascot-context';
import { SetupMascotNSIPageWrapper } from './setup-mascot-nsi-page';

jest.mock('@/navigation/reset-to-root', () => ({
  resetToRoot: ({ params }: { params: { name: string } }) => mockRoots.push(params.name),
}));
jest.mock('@/ui/rive/rive-wrapper', () => ({ RiveWrapper: () => null }));
jest.mock('@/foundation/device/device', () => ({
  ...jest.requireActual('@/foundation/device/device'),
  isOverAndroid13: () => mockIsNewAndroid,
}));
const mockRoots: string[] = [];
let mockIsNewAndroid = false;

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(logout());
  storage.clearAll();
  resetNSIObject();
  clearServiceCalls();
  mockRoots.length = 0;
  mockIsNewAndroid = false;
});
afterEach(() => jest.useRealTimers());

async function openSetup(initialScene?: string) {
  render(<SetupMascotNSIPageWrapper initialScene={initialScene as SetupMascotScene} />, { wrapper: WithStore });
  await pass(1000);
}

/** Without a pause, it is the second tap of a double tap. */
async function press(text: string, { pause = 400 } = {}) {
  await pass(pause);
  fireEvent.click(screen.getByText(text));
  await pass(200); // rows report a press when they have sprung back
}
const savedScene = () => getStorageValue('nsi_progressive_onboarding_step');
const loggedSteps = () =>
  getServiceCalls('product-analytics').flatMap(({ values: [name, properties] }) =>
    name === 'Setup NSI Mascot' || name === 'Answer Find Survey' ? [Object.values(Object(properties)).flat()] : [],
  );

test.each([
  ['without an account', false, 'bv.RootPageNSI', []],
  [
    'with an account',
    true,
    'bv.RootPage',
    ['{"goals":[]}', '{"daily_notification_time":9}', '{"did_onboarding":true}'],
  ],
])('%s, the whole setup leads to the main screen', async (_who, isSignedIn, root, sent) => {
  const server = fakeServer(READER);
  if (isSignedIn) await store.dispatch(login({ token: 'access-1' }));
  await pass(100);
  server.requests.length = 0;

  await openSetup();
  await press('CONTINUE');
  await press('CONTINUE'); // no answer yet
  expect(savedScene()).toBe('main-focus-mascot');
  await press('Discover new ideas');
  await press('CONTINUE');
  await press('55+');
  await press('CONTINUE');
  await press('Mesopotamia');
  await press('CONTINUE');
  expect(savedScene()).toBe('choose-topics-mascot');
  await press('SKIP');
  for (let scene = 4; scene < 9; scene++) await press('CONTINUE');
  expect(savedScene()).toBe('benefit-uncovering-mascot');
  fireEvent.change(screen.getByPlaceholderText(/^Other/), { target: { value: 'A museum' } });
  await press('CONTINUE');

  expect(mockRoots).toEqual([root]);
  expect(savedScene()).toBeUndefined();
  expect(NSI_OBJECT_CONTROLLER.getObject()).toMatchObject({
    sentInitialSetupData: true,
    hasCompletedNSIOnboarding: true,
  });
  expect(server.requests.map(({ body }) => body)).toEqual(sent);
  expect(Boolean(store.getState().profile.didOnboarding)).toBe(isSignedIn);
  expect(loggedSteps()).toEqual([
    ['main-focus-mascot', 'discover-new-ideas'],
    ['age-mascot', '55+'],
    ['choose-topics-mascot', 1, 'mesopotamia', 2],
    ['topics-selected-mascot'],
    ['benefit-interactive-mascot'],
    ['benefit-fun-mascot'],
    ['notification-time-question-mascot', 9],
    ['benefit-uncovering-mascot'],
    ['Other', 'A museum'],
    ['survey-coming-mascot'],
  ]);
});

test.each([
  ['a saved scene, before the one it is opened with', 'age-mascot', 'benefit-fun-mascot', 'age-mascot'],
  ['the scene it is opened with', undefined, 'benefit-fun-mascot', 'benefit-fun-mascot'],
  ['the first scene, where both are unknown', 'old-scene', 'older-scene', 'personalized-hi-mascot'],
])('the setup starts at %s', async (_what, saved, initialScene, first) => {
  fakeServer({});
  setStorageValue('nsi_progressive_onboarding_step', saved);
  await openSetup(initialScene);
  expect(savedScene()).toBe(first);
});

test.each([
  ['benefit-fun-mascot', 'notification-time-question-mascot'],
  ['notification-time-question-mascot', 'benefit-uncovering-mascot'],
])('a double tap on %s leads one scene on', async (scene, next) => {
  fakeServer({});
  await openSetup(scene);
  await press('CONTINUE');
  await press('CONTINUE', { pause: 0 });
  expect(savedScene()).toBe(next);
});

test('a double tap on the last scene ends the setup once', async () => {
  fakeServer({});
  await openSetup('survey-coming-mascot');
  await press('Youtube');
  await press('CONTINUE');
  await press('CONTINUE', { pause: 0 });
  await press('CONTINUE');
  expect(mockRoots).toEqual(['bv.RootPageNSI']);
});

test('the hour scene waits for the permission, but nobody is held by an answer that never comes', async () => {
  const server = fakeServer({});
  mockIsNewAndroid = true;
  let answer = (_isGranted: boolean) => {};
  jest.spyOn(NotificationService, 'requestPermissions').mockReturnValue(new Promise((resolve) => (answer = resolve)));
  await openSetup('notification-time-question-mascot');
  await press('CONTINUE');
  await pass(2000);
  expect(savedScene()).toBe('notification-time-question-mascot');
  await press('CONTINUE');
  expect(savedScene()).toBe('benefit-uncovering-mascot');
  await press('CONTINUE');
  answer(false);
  await pass(0);
  expect(screen.getByText('How did you hear about us?')).toBeDefined();
  expect(server.requests.map(({ body }) => body)).toEqual([expect.stringContaining('"notifications_on":true')]);
});
