import { APP_METADATA } from '@corvane/core-components/cross-app/app-metadata';

import { APP_HOSTS } from '@/foundation/build/app-keys';

export const DEEPLINK_PREFIX = `${APP_METADATA.corvane.scheme}://`;
export const SHORT_URL_PREFIX = `https://${APP_HOSTS.shortLinkDomain}/`;
export const LONG_URL_PREFIX = `https://${APP_HOSTS.webDomain}/`;
export const DYNALINK_PREFIX = `https://${APP_HOSTS.dynamicLinkHost}/`;

const OWN_PREFIXES = [DEEPLINK_PREFIX, SHORT_URL_PREFIX, LONG_URL_PREFIX, DYNALINK_PREFIX];

export const isOwnLink = (link: string) => OWN_PREFIXES.some((prefix) => link.startsWith(prefix));
