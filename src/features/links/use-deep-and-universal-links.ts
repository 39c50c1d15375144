import { addLinkListener, getLaunchLink } from '@corvane/platform/links';
import { useEffect } from 'react';

import { consumePendingSystemUrl } from '@/navigation/pending-system-url';
import { useLatest } from '@/ui/use-latest';

import { handleShortenedDynalink } from './handle-deep-and-universal-link';

/** Whether the link that has started the app was asked for. */
const LINKING_INITIAL_URL = { used: false };

/** Opens the links that reach the app while a page is there, and, once in a run, the one that has started it. */
export function useDeepAndUniversalLinks(isOnboarding: boolean, onDeeplinkSuccess?: () => void) {
  const host = useLatest({ isOnboarding, onDeeplinkSuccess });
  useEffect(() => {
    const handle = (link: string | null | undefined) => void handleShortenedDynalink(link, () => host.current);
    if (!LINKING_INITIAL_URL.used) {
      LINKING_INITIAL_URL.used = true;
      void getLaunchLink()
        .catch(() => null)
        .then((link) => handle(link ?? consumePendingSystemUrl()));
    }
    return addLinkListener(handle);
  }, [host]);
}
