import { createContext, type ReactNode, type RefObject, use, useMemo, useRef } from 'react';

/** The sheet that the home tab pulls down from the top edge, while it is there. */
export type TopSheetHandle = {
  show: (request: { content: 'progress' | 'hearts-container' }) => void;
  hide: () => void;
};

type RootTabsContextValue = {
  topSheetRef: RefObject<TopSheetHandle | null>;
  /** Takes what lies under the open sheet out of reach, and gives it back. */
  coverTabs: RefObject<((isCovered: boolean) => void) | null>;
};

const RootTabsContext = createContext<RootTabsContextValue>({
  topSheetRef: { current: null },
  coverTabs: { current: null },
});

export function RootTabsProvider({ children }: { children: ReactNode }) {
  const topSheetRef = useRef<TopSheetHandle>(null);
  const coverTabs = useRef<(isCovered: boolean) => void>(null);
  const value = useMemo(() => ({ topSheetRef, coverTabs }), []);
  return <RootTabsContext value={value}>{children}</RootTabsContext>;
}

export const useRootTabsContext = () => use(RootTabsContext);
