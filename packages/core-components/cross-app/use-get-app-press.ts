import { useCallback } from 'react';

import { timeout } from '../utilities/timeout';
import type { AppCode } from './app-metadata';
import type { CrossAppLocation } from './install-link';
import { useOpenCrossAppLink } from './use-open-cross-app-link';

const LONGEST_WAIT = 1000;

/**
 * For the buttons that get another app. What the page does about the press comes first when it is a promise, but holds
 * the link up for a second at most, and not when it fails.
 */
export function useGetAppPress(location: CrossAppLocation) {
  const open = useOpenCrossAppLink();
  return useCallback(
    async (targetApp: AppCode, handled?: unknown) => {
      if (handled instanceof Promise) await Promise.race([handled.catch(() => {}), timeout(LONGEST_WAIT)]);
      await open({ targetApp, location }).catch(() => {});
    },
    [open, location],
  );
}
