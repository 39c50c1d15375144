import { OAuthTokenReply, SocialAuthReply } from '@corvane/contract/sign-in';

import { API_OAUTH_ENDPOINT, API_OAUTH_TOKEN } from '@/foundation/build/environment';

import { encodeFields, withQuery } from './addresses';
import { getRequest, postRequest } from './api-client';
import { readReply } from './read-reply';
import { FORM_HEADERS } from './request-types';
import { getVersionTag } from './version-tag';

export { getGenericPassword, resetGenericPassword, setGenericPassword } from './credential-store';
export { refreshAuthToken } from './refresh-call';

/** The password grant. */
export function login(username: string, password: string) {
  const fields = { username, password, grant_type: 'password', client_id: API_OAUTH_TOKEN() };
  const request = postRequest('/', encodeFields(fields), {
    baseURL: API_OAUTH_ENDPOINT(),
    headers: { Authorization: undefined, ...FORM_HEADERS },
  });
  return readReply(OAuthTokenReply, request);
}

/** Both values may come from a link, where they are encoded already. */
export function loginOtpAuth({ email, token }: { email: string; token?: string }) {
  const code = token ? `&token=${encodeOnce(token)}` : '';
  const request = postRequest(`/otp_auth/?email=${encodeOnce(email)}${code}`);
  return readReply(OAuthTokenReply, request);
}

export const signUp = (email: string, password: string, block?: string) =>
  postRequest(withQuery('/user/', { version: getVersionTag() }), { email, password, block, onboarding: true });

export const fbAuth = (token: string) => socialAuth('/fbauth/', { token });
export const fbLimitedAuth = (token: string) => socialAuth('/fblimitedauth/', { token });
export const gAuth = (idToken: string, block?: string) => socialAuth('/gauth/', { id_token: idToken }, block);
export const appleAuth = (idToken: string) => socialAuth('apple_auth/', { id_token: idToken });

function socialAuth(path: string, token: Record<string, string>, block?: string) {
  const address = withQuery(path, { ...token, onboarding: true, version: getVersionTag(), block });
  return readReply(SocialAuthReply, getRequest(address));
}

const encodeOnce = (text: string) => (isEncoded(text) ? text : encodeURIComponent(text));

function isEncoded(text: string) {
  try {
    const decoded = decodeURIComponent(text);
    return decoded !== text && encodeURIComponent(decoded) === text;
  } catch {
    return /%[0-9a-f]{2}/i.test(text);
  }
}
