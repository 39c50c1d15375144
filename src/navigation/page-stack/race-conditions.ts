import { deepCompare } from '@/foundation/deep-compare';

import type { NavigationRequest } from '../navigation-types';
import { PAGES_STACK_CONTROLLER, type PageStackEntry } from './pages-stack';
import { RACE_CONDITIONS_EXEMPT_PAGES, RACE_CONDITIONS_TABLE } from './race-conditions-table';

/** Requests that had to wait, oldest first. */
export const RACE_CONDITIONS_CONTENT = {
  stack: [] as NavigationRequest[],

  push(request: NavigationRequest) {
    const newest = this.last();
    const isRepeat = newest?.pageName === request.pageName && deepCompare(newest.props, request.props);
    if (!isRepeat) this.stack.push(request);
  },

  pop() {
    return this.stack.pop();
  },

  last() {
    return this.stack.at(-1);
  },
};

export const RACE_CONDITIONS_CONTROLLER = {
  /** True for a page that may not open over the page on top; its request is then kept and sent again later. */
  isPageInRaceCondition(request: NavigationRequest) {
    const mustWait = isPageInRaceConditionWithEntry(request.pageName, PAGES_STACK_CONTROLLER.stack.at(-1));
    if (mustWait) RACE_CONDITIONS_CONTENT.push(request);
    return mustWait;
  },

  invalidateAllPagesWithName({ pageName }: { pageName: string }) {
    RACE_CONDITIONS_CONTENT.stack = RACE_CONDITIONS_CONTENT.stack.filter((request) => request.pageName !== pageName);
  },
};

export function isPageInRaceConditionWithEntry(pageName: string, top?: PageStackEntry) {
  if (!top || RACE_CONDITIONS_EXEMPT_PAGES.includes(top.pageName)) return false;
  return RACE_CONDITIONS_TABLE[pageName]?.includes(top.pageName) ?? false;
}
