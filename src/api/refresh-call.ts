import { OAuthTokenReply } from '@corvane/contract/sign-in';

import { API_OAUTH_ENDPOINT, API_OAUTH_TOKEN } from '@/foundation/build/environment';

import { withQuery } from './addresses';
import { getClient } from './http-client';
import { readReply } from './read-reply';

/** Goes past the renewal of refused tokens, which itself makes this call. */
export const refreshAuthToken = ({ refreshToken }: { refreshToken: string }) =>
  readReply(
    OAuthTokenReply,
    getClient().send({
      method: 'POST',
      path: withQuery('', {
        client_id: API_OAUTH_TOKEN(),
        grant_type: 'refresh_token',
        refresh_token: refreshToken,
      }),
      baseURL: API_OAUTH_ENDPOINT(),
      headers: { Authorization: undefined },
      data: {},
    }),
  );
