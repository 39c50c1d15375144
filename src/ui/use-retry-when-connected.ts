import { useEffect, useEffectEvent, useRef } from 'react';

import { useSelectViewObject } from '@/foundation/storage/view-object';

/** Asks again, once after each loss of the connection, for what failed to come. */
export function useRetryWhenConnected(hasFailed: boolean, request: () => void) {
  const isConnected = useSelectViewObject(({ isInternetConnected }) => isInternetConnected);
  const isWorthTrying = useRef(false);
  const retry = useEffectEvent(request);

  useEffect(() => {
    if (!isConnected) isWorthTrying.current = true;
    // What was asked before the loss may fail only long after the connection is back.
    else if (hasFailed && isWorthTrying.current) {
      isWorthTrying.current = false;
      retry();
    }
  }, [isConnected, hasFailed]);
}
