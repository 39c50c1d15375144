import { useLocalSearchParams, useNavigationContainerRef } from 'expo-router';
import { useCallback, useSyncExternalStore } from 'react';

import { isPageCovered } from '@/navigation/close-page';

/** Whether a full page lies above the one that asks. It stays mounted there, and should rest. */
export function useIsPageCovered() {
  const { _navId: navId } = useLocalSearchParams<{ _navId?: string }>();
  const container = useNavigationContainerRef();
  const subscribe = useCallback((listener: () => void) => container.addListener('state', listener), [container]);
  return useSyncExternalStore(subscribe, () => Boolean(container.current && isPageCovered(container.current, navId)));
}
