import type { Ref } from 'react';

/** What the scene of a tab may offer to the root tabs. */
export type RootSceneHandle = {
  onSceneEntered?: () => void;
  onSceneExited?: () => void;
  /** The tab was pressed although it is the current one. */
  onSceneReselected?: () => void;
};

export type RootSceneProps = { ref?: Ref<RootSceneHandle>; isTabFocused: boolean };
