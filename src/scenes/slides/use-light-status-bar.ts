import { useEffect } from 'react';

import { STATUS_BAR_CONTROLLER } from '@/foundation/device/status-bar-controller';

/** For slides that are dark at the top in every scheme. */
export function useLightStatusBar(isWanted: boolean) {
  useEffect(() => {
    if (isWanted) return STATUS_BAR_CONTROLLER.changeStatusBarStyle({ style: 'light' });
    return undefined;
  }, [isWanted]);
}
