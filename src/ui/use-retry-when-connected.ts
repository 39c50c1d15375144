import { useEffect, useEffectEvent } from 'react';

import { useSelectViewObject } from '@/foundation/storage/view-object';

/** Asks again, as soon as a lost connection is back, for what failed to come. */
export function useRetryWhenConnected(hasFailed: boolean, request: () => void) {
  const isConnected = useSelectViewObject(({ isInternetConnected }) => isInternetConnected);
  const retry = useEffectEvent(() => {
    if (hasFailed) request();
  });
  useEffect(() => {
    if (isConnected) retry();
  }, [isConnected]);
}
