import { addHardwareBackListener } from '@corvane/platform/hardware-back';
import { type DependencyList, useLayoutEffect } from 'react';

import { useClosePage } from './use-close-page';

/**
 * Takes over the hardware back button while the page of its caller is on top; without a handler the press does nothing.
 * The newest registration comes first, and it is renewed with the dependencies, or after every render without them.
 * Disabled, it leaves the press to others.
 */
export function useBackHandler(handler?: () => void, dependencies?: DependencyList, isDisabled = false) {
  const { isOnTop } = useClosePage();
  const renewal = dependencies && [...dependencies, isDisabled];
  useLayoutEffect(() => {
    if (isDisabled) return undefined;
    return addHardwareBackListener(() => {
      if (!isOnTop()) return false;
      handler?.();
      return true;
    });
    // oxlint-disable-next-line react/exhaustive-deps -- the caller says when to register anew
  }, renewal);
}
