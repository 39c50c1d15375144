import { Analytics, Events } from '@/foundation/reports/analytics';
import { getUrlQueryParams } from '@/foundation/texts/url-query';
import { DEEPLINK_PREFIX, LONG_URL_PREFIX, SHORT_URL_PREFIX } from '@/navigation/link-prefixes';

import { cleanLink } from './clean-link';

type OpenedLink = { type: 'deepLink' | 'universalLink'; path: string };

export function sendLinkAnalytics({ type, path }: OpenedLink) {
  const fullPath = [SHORT_URL_PREFIX, LONG_URL_PREFIX, DEEPLINK_PREFIX].reduce(
    (rest, prefix) => rest.replace(prefix, ''),
    cleanLink(path),
  );
  const [firstPath, ...others] = fullPath.split('?', 1)[0].split('/');
  const secondPath = others.join('/');
  const properties = {
    'link-type': type,
    'full-path': fullPath,
    'first-path': firstPath,
    ...(secondPath && { 'second-path': secondPath }),
    ...getUrlQueryParams(fullPath),
  };
  Analytics.logEvent(Events.consumption.appOpenFromLink, properties, ['amplitude']);
}
