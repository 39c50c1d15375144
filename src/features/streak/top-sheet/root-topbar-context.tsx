import { createContext, type ReactNode, useState } from 'react';
import { makeMutable } from 'react-native-reanimated';

import { NONE } from './use-top-sheet-gesture-handler';

/** What panels of the top bar may share, and the way back to its start. The sheet keeps its own values. */
function createTopbarState() {
  const state = {
    rootTabsActiveHudRef: { current: null },
    readTopBarChallengesRef: { current: null },
    readTopBarProgressRef: { current: null },
    activeHudExitAnimationTranslate: makeMutable(NONE),
    activeHudExitAnimationStart: makeMutable(NONE),
    activeHudExit: makeMutable(false),
    activeHudGestureStartY: makeMutable(0),
    activeHudContainerHeight: makeMutable(0),
    activeHudContentHeight: makeMutable(0),
    activeHudTranslateY: makeMutable(0),
    activeHudActive: makeMutable(0),
    resetActiveHudState() {
      state.activeHudTranslateY.set(0);
      state.activeHudExitAnimationTranslate.set(NONE);
      state.activeHudExitAnimationStart.set(NONE);
      state.activeHudGestureStartY.set(0);
      state.activeHudExit.set(false);
    },
  };
  return state;
}

export const RootTopbarContext = createContext<ReturnType<typeof createTopbarState> | undefined>(undefined);

export function RootTopBarProvider({ children }: { children: ReactNode }) {
  const [state] = useState(createTopbarState);
  return <RootTopbarContext value={state}>{children}</RootTopbarContext>;
}
