import { resolveShortenedLink } from '@/api/link-calls';
import { validateUrl } from '@/foundation/texts/validate-url';
import { withTimeLimit } from '@/foundation/with-time-limit';
import { DEEPLINK_PREFIX, DYNALINK_PREFIX, SHORT_URL_PREFIX } from '@/navigation/link-prefixes';
import { useNavigateToPageByPath } from '@/navigation/navigate-to-page-by-path';

import { useHandleLinks } from './handle-links';
import { hasLinkBeenProcessed, markLinkAsProcessed } from './processed-links';
import { sendLinkAnalytics } from './send-link-analytics';
import {
  isSecretLink,
  matchDeleteAccountUrl,
  matchHomeUrl,
  matchImportUrl,
  matchInstallUrl,
  matchOtpAuthJotUrl,
  matchOtpAuthUrl,
  matchReferenceUrl,
  matchResetPasswordUrl,
} from './special-links';

const TIME_LIMIT_MS = 5000;
/** Another page that waits for links may know what to do with this one. */
const BROWSER_DELAY_MS = 500;

/** The page that waits for links. */
type LinkHost = { isOnboarding?: boolean; onDeeplinkSuccess?: () => void };

export function useHandleDeepAndUniversalLinks({ onDeeplinkSuccess, isOnboarding = false }: LinkHost) {
  const { navigateToPageByPath } = useNavigateToPageByPath();
  const handlers = useHandleLinks();

  /** Opens what a link means, unless that was done a moment ago. Tells whether it means something to the app. */
  function handleDeepAndUniversalLink({ url }: { url?: string | null }): boolean {
    if (!url || hasLinkBeenProcessed(url)) return false;
    const link = url.replace(/\/$/, '');
    const mark = () => [url, link].forEach(markLinkAsProcessed);
    function succeed(path = link) {
      sendLinkAnalytics({ type: path.startsWith(DEEPLINK_PREFIX) ? 'deepLink' : 'universalLink', path });
      onDeeplinkSuccess?.();
      mark();
    }
    function openElsewhere() {
      if (hasLinkBeenProcessed(link)) return;
      void handlers.openUrlInBrowser({ url: link });
      succeed();
    }

    // A token may hold any text, also one that looks like a page.
    if (!isSecretLink(url) && navigateToPageByPath({ path: url, onSuccess: () => succeed(url) })) return true;

    if (matchHomeUrl(`${link}/`)) {
      if (isOnboarding) mark();
      else succeed(url);
      return true;
    }
    const work = findWork(link);
    if (!work) {
      if (validateUrl(link)) setTimeout(openElsewhere, BROWSER_DELAY_MS);
      return false;
    }
    succeed(); // first: the page clears its messages then, and the link may have one to show
    work();
    return true;
  }

  /** What to do for a link that names no page. */
  function findWork(link: string): (() => void) | undefined {
    if (matchInstallUrl(link)) return () => handlers.handleInstallUrl(link, isOnboarding);
    if (matchOtpAuthJotUrl(link)) return () => handlers.handleOtpAuthUrl(link, 'joturl');
    if (matchOtpAuthUrl(link)) return () => handlers.handleOtpAuthUrl(link, 'otp_auth');
    if (matchResetPasswordUrl(`${link}/`)) return () => handlers.handleResetPasswordUrl(`${link}/`);
    if (matchDeleteAccountUrl(link)) return handlers.handleDeleteAccountUrl;
    if (matchReferenceUrl(link)) return () => handlers.handleReferenceUrl(link);
    return matchImportUrl(link) ? () => {} : undefined;
  }

  /** The same for a link that may be a short one. */
  async function handleShortenedDynalink(link: string | null | undefined) {
    const isShort = link?.includes(DYNALINK_PREFIX) || link?.includes(SHORT_URL_PREFIX);
    const url = link && isShort && !isSecretLink(link) ? await resolveOnce(link) : link;
    handleDeepAndUniversalLink({ url });
  }

  return { handleDeepAndUniversalLink, handleShortenedDynalink };
}

const resolutions = new Map<string, Promise<string | undefined>>();

/** For all pages that wait for links. A link that can't be resolved stands for itself. */
function resolveOnce(link: string) {
  const running = resolutions.get(link);
  if (running) return running;
  const resolution = withTimeLimit(resolveShortenedLink(link), TIME_LIMIT_MS, 'Short link timeout')
    .then(
      ({ url }) => url,
      () => link,
    )
    .finally(() => resolutions.delete(link));
  resolutions.set(link, resolution);
  return resolution;
}
