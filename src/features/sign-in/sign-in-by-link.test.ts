import { renderHook } from '@testing-library/react';

import { getStorageValue, storage } from '@/foundation/storage/storage';
import { fakeServer, TOKENS } from '@/testing/fake-server';

import { wasSignInLinkTried } from '../links/sign-in-link';
import { useAuth } from './use-auth';

jest.mock('@corvane/platform/digest', () => ({ createDigest: async (text: string) => `digest-${text.length}` }));
jest.mock('./finish-auth', () => ({ finishAuth: () => {} }));

const LINK = { email: 'ada@rome.example', token: '123456' };

test.each([
  ['accepts', 200, true, true],
  ['refuses', 400, true, undefined],
  ['is too busy for', 429, false, undefined],
  ['can’t answer', 503, false, undefined],
])('when the server %s a sign-in link, the app keeps that in mind', async (_, status, wasTried, isFromWeb) => {
  storage.clearAll();
  fakeServer({ 'POST /v1/otp_auth/': () => ({ status, body: status === 200 ? TOKENS : {} }) });
  const { result } = renderHook(() => useAuth({ authType: 'sign-in', pushConfig() {}, setLoading() {} }));
  await result.current.onLoginOtpAuthFunction({ ...LINK, linkType: 'joturl' });
  expect(await wasSignInLinkTried(LINK)).toBe(wasTried);
  expect(getStorageValue('opened_from_web_funnel')).toBe(isFromWeb);
  expect(getStorageValue('did_signup_on_current_version')).toBe(isFromWeb);
});
