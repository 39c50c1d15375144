import { useCallback, useEffect, useLayoutEffect, useRef } from 'react';

import type { PageName } from '@/foundation/page-names';

import { addPageToNavigation } from '../page-navigation';
import { PAGES_STACK_CONTROLLER } from './pages-stack';
import { usePagesNavigation } from './pages-stack-hooks';
import { RACE_CONDITIONS_CONTENT, isPageInRaceConditionWithEntry } from './race-conditions';

/** For the root pages: sends the newest waiting request again once nothing blocks it any more. */
export const usePagesRaceConditions = () => usePagesNavigation(releaseNewestRequest, []);

function releaseNewestRequest() {
  const request = RACE_CONDITIONS_CONTENT.last();
  if (!request || mustWait(request.pageName)) return;
  RACE_CONDITIONS_CONTENT.pop();
  setTimeout(() => addPageToNavigation(request), 0);
}

type PageRaceConditions = { pageName: PageName; onSuccess: () => void; enabled?: boolean };

/** Calls `onSuccess` once, at the first moment when it is enabled and the page would not have to wait. */
export function usePageRaceConditions({ pageName, onSuccess, enabled = false }: PageRaceConditions) {
  const isDone = useRef(false);
  const latest = useRef({ pageName, onSuccess, enabled });
  useLayoutEffect(() => {
    latest.current = { pageName, onSuccess, enabled };
  });

  const tryOnce = useCallback(() => {
    if (isDone.current || !latest.current.enabled || mustWait(latest.current.pageName)) return;
    isDone.current = true;
    latest.current.onSuccess();
  }, []);

  useEffect(tryOnce, [tryOnce, enabled]);
  usePagesNavigation(tryOnce, [tryOnce]);
}

const mustWait = (pageName: string) => isPageInRaceConditionWithEntry(pageName, PAGES_STACK_CONTROLLER.stack.at(-1));
