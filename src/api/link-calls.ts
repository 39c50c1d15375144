import { ShortLinkReply } from '@corvane/contract/app-config';

import { APP_HOSTS } from '@/foundation/build/app-keys';
import type { InvitationStatus } from '@/foundation/enumerations';

import { withQuery } from './addresses';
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

type InviteStatus = { invitationHash: string; status: InvitationStatus };

/** How far an invited person has come. */
export const updateInviteStatus = ({ invitationHash, status }: InviteStatus) =>
  postRequest(withQuery('/invite/status/', { h: invitationHash, s: status }));
