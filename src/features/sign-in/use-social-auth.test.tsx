import type { ProviderAnswer } from '@corvane/platform/social-sign-in-types';
import { showSystemAlert } from '@corvane/platform/system-alert';
import { act, renderHook } from '@testing-library/react';

import { signInProviders } from '@/foundation/device/social-sign-in';
import { navigateToAlertPage } from '@/navigation/navigation';
import { CURRENT_USER, fakeServer, TOKENS } from '@/testing/fake-server';

import { useSocialAuth } from './use-social-auth';

jest.mock('@corvane/platform/system-alert', () => ({ showSystemAlert: jest.fn() }));
jest.mock('@/navigation/navigation', () => ({ navigateToAlertPage: jest.fn() }));
jest.mock('@/ui/use-close-page', () => ({ useClosePage: () => ({ isOnTop: () => true }) }));

type Provider = 'apple' | 'google' | 'facebook';

const accept = { body: { oauth_token: TOKENS, is_new: true, token: 'first' } };

beforeEach(() => jest.clearAllMocks());

function answer({ isCancelled, ...identity }: ProviderAnswer | { isCancelled: false; fails: true }) {
  const reply = async () => {
    if ('fails' in identity) throw new Error('no connection');
    return { isCancelled, ...identity } as ProviderAnswer;
  };
  const { apple, google, facebook } = signInProviders;
  jest.spyOn(apple, 'signIn').mockImplementation(reply);
  jest.spyOn(google, 'signIn').mockImplementation(reply);
  jest.spyOn(facebook, 'openDialog').mockImplementation(reply);
  jest.spyOn(facebook, 'getToken').mockResolvedValue('token' in identity ? identity.token : undefined);
}

function startFlow(provider: Provider) {
  const calls: string[] = [];
  const note = (name: string) => () => void calls.push(name);
  const finishAuth = jest.fn();
  const hook = renderHook(() => useSocialAuth(finishAuth, note('start'), note('success'), note('error')));
  const { onAppleSignIn, onGoogleLogin, onFbLogin } = hook.result.current;
  const flows = {
    apple: onAppleSignIn,
    google: onGoogleLogin,
    facebook: () => onFbLogin(signInProviders.facebook.openDialog()),
  };
  return { calls, finishAuth, unmount: hook.unmount, ended: act(() => flows[provider]()) };
}

const tellings = () => [...jest.mocked(showSystemAlert).mock.calls, ...jest.mocked(navigateToAlertPage).mock.calls];

describe.each<Provider>(['apple', 'google', 'facebook'])('%s', (provider) => {
  beforeEach(() => {
    fakeServer({
      'GET /v1/apple_auth/': () => accept,
      'GET /v1/gauth/': () => accept,
      'GET /v1/fbauth/': () => accept,
      'GET /v1/current/': () => ({ body: CURRENT_USER }),
    });
  });

  test('signs in', async () => {
    answer({ isCancelled: false, token: 'token' });
    const { calls, finishAuth, ended } = startFlow(provider);
    await ended;
    expect(calls).toEqual(['start', 'success']);
    expect(finishAuth).toHaveBeenCalledWith({ authenticateResponse: TOKENS, existingUser: false });
  });

  test.each([
    ['is cancelled', { isCancelled: true } as const],
    ['fails', { isCancelled: false, fails: true } as const],
    ['gives no token', { isCancelled: false } as const],
  ])('that %s says so, and frees the buttons', async (_, outcome) => {
    answer(outcome);
    const { calls, finishAuth, ended } = startFlow(provider);
    await ended;
    expect(calls).toEqual(['start', 'error']);
    expect(tellings()).toHaveLength(1);
    expect(finishAuth).not.toHaveBeenCalled();
  });

  test('signs nobody in once the page has gone', async () => {
    answer({ isCancelled: false, token: 'token' });
    const { finishAuth, ended, unmount } = startFlow(provider);
    unmount();
    await ended;
    expect(finishAuth).not.toHaveBeenCalled();
    expect(tellings()).toEqual([]);
  });
});

test('a Facebook account without an address can’t sign in', async () => {
  fakeServer({
    'GET /v1/fbauth/': () => accept,
    'GET /v1/current/': () => ({ body: { ...CURRENT_USER, email: '' } }),
  });
  answer({ isCancelled: false, token: 'token' });
  const { calls, finishAuth, ended } = startFlow('facebook');
  await ended;
  expect(calls).toEqual(['start', 'error']);
  expect(finishAuth).not.toHaveBeenCalled();
  expect(navigateToAlertPage).toHaveBeenCalledWith({ props: expect.objectContaining({ title: 'Email is missing' }) });
});
