import { type DependencyList, useEffect, useLayoutEffect, useState } from 'react';

import { PAGES_STACK_CONTROLLER, type PageStackEntry, type PageStackObserver, addStackEntry } from './pages-stack';

type StackHost = { stackEntry: PageStackEntry; mountType?: 'use-effect' | 'use-layout-effect' };

/** Keeps an entry on the page stack while its host is mounted; what the host's first render says counts. */
export function usePagesStackWrapper({ stackEntry, mountType = 'use-effect' }: StackHost) {
  const [first] = useState({ stackEntry, useMountEffect: mountType === 'use-effect' ? useEffect : useLayoutEffect });
  first.useMountEffect(() => addStackEntry(first.stackEntry), [first]);
}

/** Keeps an observer subscribed to the page stack, anew whenever a dependency changes. */
export function usePagesNavigation(observer: PageStackObserver, dependencies: DependencyList) {
  useEffect(() => {
    const { unsubscribe } = PAGES_STACK_CONTROLLER.subscribe({ observer });
    return unsubscribe;
    // oxlint-disable-next-line react/exhaustive-deps -- the caller says what its observer depends on
  }, dependencies);
}
