import { ShortLinkReply } from '@corvane/contract/app-config';

import { APP_HOSTS } from '@/foundation/build/app-keys';

import { postRequest } from './api-client';
import { readReply } from './read-reply';

/** Asks an outside service, which must not see the reader's token. */
export const resolveShortenedLink = (url: string) =>
  readReply(
    ShortLinkReply,
    postRequest(
      '/short_links/resolve',
      { url },
      { baseURL: APP_HOSTS.shortLinkApi, headers: { Authorization: undefined } },
    ),
  );
