import { APP_METADATA } from '@corvane/core-components/cross-app/app-metadata';

import { breakDownDeeplink } from '@/foundation/texts/url-functions';
import { DEEPLINK_PREFIX, LONG_URL_PREFIX } from '@/navigation/link-prefixes';

const startsWith =
  (...starts: string[]) =>
  (link: string) =>
    starts.some((start) => link.startsWith(start));

// Links that name no page, in the order in which they are tried.
export const matchInstallUrl = startsWith(`${LONG_URL_PREFIX}install`);
export const matchOtpAuthJotUrl = startsWith(`https://${APP_METADATA.corvane.jotHost}/`);
export const matchOtpAuthUrl = startsWith(`${LONG_URL_PREFIX}otp_auth`);
export const matchResetPasswordUrl = startsWith(`${LONG_URL_PREFIX}reset/`);
export const matchImportUrl = startsWith(`${DEEPLINK_PREFIX}share/`);
export const matchDeleteAccountUrl = startsWith(`${LONG_URL_PREFIX}delete-account`);
export const matchReferenceUrl = startsWith(`${LONG_URL_PREFIX}ref`, `${DEEPLINK_PREFIX}ref`);
export const matchHomeUrl = (link: string) =>
  /^(\?|$)/.test(link.replace(LONG_URL_PREFIX, '').replace(DEEPLINK_PREFIX, ''));

/** Whoever has such a link has the account: it is for the app's own eyes. */
export const isSecretLink = (link: string) =>
  matchOtpAuthJotUrl(link) || matchOtpAuthUrl(link) || matchResetPasswordUrl(link);

export function getResetPasswordUrlParams(link: string): { uid?: string; token?: string } {
  const [, , uid, token] = breakDownDeeplink(link);
  return { uid, token };
}
