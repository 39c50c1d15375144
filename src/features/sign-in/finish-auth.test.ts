import { renderHook } from '@testing-library/react';

import { API_CONTROLLER } from '@/api/api-controller';
import {
  changeHasCompletedNSIOnboarding,
  changeHasSkippedWelcome,
  NSI_OBJECT_CONTROLLER,
  resetNSIObject,
} from '@/foundation/storage/nsi-object';
import { getStorageValue, setStorageValue, storage } from '@/foundation/storage/storage';
import { logout } from '@/store/session/session-thunks';
import { store } from '@/store/store';
import { CURRENT_USER, fakeServer, READER, TOKENS } from '@/testing/fake-server';

import { finishAuth, isSignInUnderWay } from './finish-auth';
import { type OnboardingTriggerLocation, usePostSignUpOnboarding } from './use-post-sign-up-onboarding';

jest.mock('@/navigation/navigation', () => ({
  navigateToPageAsRoot: jest.fn((pageName) => mockOpened.push(pageName)),
  navigateToUserPage: jest.fn(({ props }) => mockOpened.push(`user ${props.userId}`)),
  navigateToOnboardingPage: jest.fn(({ props }) => mockOpened.push(props.onboardingType)),
  navigateToSetupMascotNSIPage: jest.fn(() => mockOpened.push('mascot setup')),
}));

const mockOpened: string[] = [];
const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);
const finish = (existingUser: boolean) =>
  finishAuth(
    { authenticateResponse: TOKENS, existingUser },
    {
      pushConfig: ({ userId }) => mockOpened.push(`push ${userId}`),
      onSuccessChangePage: () => mockOpened.push('onboarding'),
    },
  );

beforeEach(() => {
  jest.useFakeTimers();
  fakeServer(READER);
  store.dispatch(logout());
  storage.clearAll();
  mockOpened.length = 0;
});

const INVITE = 'https://go.corvane.example/install?u=12&h=x';

test.each([
  ['an existing account', true, undefined, ['bv.RootPage'], undefined],
  ['an existing account with an invitation', true, INVITE, ['bv.RootPage', 'user 12'], undefined],
  ['an existing account with half an invitation', true, `${INVITE.split('?')[0]}?u&h`, ['bv.RootPage'], undefined],
  ['a new account', false, undefined, ['push 7', 'onboarding'], undefined],
  ['a new account with an invitation', false, INVITE, ['bv.RootPage'], INVITE],
])('%s reaches its page, and the guest is forgotten', async (_, isExisting, link, pages, keptLink) => {
  setStorageValue('install_url', link);
  setStorageValue('onboarding_step', '{}');
  setStorageValue('nsi_progressive_onboarding_step', '3');
  changeHasSkippedWelcome(true);
  finish(isExisting);
  await pass(1400);
  if (pages.includes('bv.RootPage')) expect([mockOpened, isSignInUnderWay()]).toEqual([[], true]);
  await pass(200);
  expect(mockOpened).toEqual(pages);
  expect(isSignInUnderWay()).toBe(false);
  expect([API_CONTROLLER.getAuthToken(), API_CONTROLLER.getRefreshToken()]).toEqual(['access-1', 'refresh-1']);
  expect(getStorageValue('install_url')).toBe(keptLink);
  expect(getStorageValue('onboarding_step') ?? getStorageValue('nsi_progressive_onboarding_step')).toBeUndefined();
  expect(NSI_OBJECT_CONTROLLER.getObject().hasSkippedWelcome).toBe(false);
});

test('who signs out before the landing stays on the welcome page, and can sign in again at once', async () => {
  finish(true);
  await pass(1000);
  store.dispatch(logout());
  expect(isSignInUnderWay()).toBe(false);
  await pass(1000);
  expect(mockOpened).toEqual([]);
});

test.each([
  ['reader', undefined],
  ['developer', 'staging1'],
])('a sign-out takes back the chosen server, until a %s signs in on it', async (user_type, kept) => {
  fakeServer({ ...READER, 'GET /v1/current/': () => ({ body: { ...CURRENT_USER, user_type } }) });
  setStorageValue('env_type', 'staging1');
  store.dispatch(logout());
  expect(getStorageValue('env_type')).toBeUndefined();
  finish(true);
  await pass(200);
  expect(getStorageValue('env_type')).toBe(kept);
});

test('a new account whose profile doesn’t come lands on the main screen', async () => {
  fakeServer({});
  finish(false);
  await pass(2000);
  expect(mockOpened).toEqual(['bv.RootPage']);
});

test.each<[string, boolean, boolean, OnboardingTriggerLocation, string]>([
  ['came straight from the welcome page', false, false, 'story-info-scene', 'baseline'],
  ['skipped it and has a setup to finish', true, false, 'library', 'mascot setup'],
  ['comes from a story', true, true, 'story-info-scene', 'story-flow'],
  ['comes from elsewhere', true, true, 'library', 'non-story-flow'],
])('the onboarding of somebody who %s', (_, hasSkipped, hasCompleted, signUpTriggerLocation, page) => {
  changeHasSkippedWelcome(hasSkipped);
  changeHasCompletedNSIOnboarding(hasCompleted);
  const { result } = renderHook(() => usePostSignUpOnboarding({ signUpTriggerLocation }));
  resetNSIObject();
  result.current.navigateToPostSignUpOnboarding();
  expect(mockOpened).toEqual([page]);
});
