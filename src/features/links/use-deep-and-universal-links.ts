import { addLinkListener, getLaunchLink } from '@corvane/platform/links';
import { useEffect, useEffectEvent } from 'react';

import { consumePendingSystemUrl } from '@/navigation/pending-system-url';

import { useHandleDeepAndUniversalLinks } from './use-handle-deep-and-universal-links';

/** Whether the link that has started the app was asked for. */
const LINKING_INITIAL_URL = { used: false };

/** Opens the links that reach the app while a page is there, and, once in a run, the one that has started it. */
export function useDeepAndUniversalLinks(isOnboarding: boolean, onDeeplinkSuccess?: () => void) {
  const { handleShortenedDynalink } = useHandleDeepAndUniversalLinks({ isOnboarding, onDeeplinkSuccess });
  const handle = useEffectEvent((link: string | null | undefined) => void handleShortenedDynalink(link));
  useEffect(() => {
    if (!LINKING_INITIAL_URL.used) {
      LINKING_INITIAL_URL.used = true;
      void getLaunchLink()
        .catch(() => null)
        .then((link) => handle(link ?? consumePendingSystemUrl()));
    }
    return addLinkListener((link) => handle(link));
  }, []);
}
