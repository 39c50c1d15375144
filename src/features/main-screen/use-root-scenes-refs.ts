import { useRef } from 'react';

import type { RootTab } from '@/foundation/controller-slots';
import type { RootSceneHandle } from '@/ui/root-tabs/root-scene-handle';

import { NAVIGATION_ANALYTICS } from './navigation-analytics';

/** A scene that is left and one that is entered hear of it in this order, whichever way the reader goes. */
const REPORT_ORDER: RootTab[] = ['home', 'battle', 'profile', 'highlights'];

/** The handles of the tabs' scenes, and what they are told when a tab is pressed. */
export function useRootScenesRefs(currentTab: RootTab) {
  const scenes = useRef<Partial<Record<RootTab, RootSceneHandle | null>>>({});

  function onIndexChangeCallback(nextTab: RootTab) {
    if (nextTab === currentTab) return;
    for (const tab of REPORT_ORDER) {
      if (tab === currentTab) scenes.current[tab]?.onSceneExited?.();
      if (tab !== nextTab) continue;
      scenes.current[tab]?.onSceneEntered?.();
      NAVIGATION_ANALYTICS.logChangeNavigation({ tabName: tab });
    }
  }

  const onTabReselectCallback = () => scenes.current[currentTab]?.onSceneReselected?.();

  return { scenes, onIndexChangeCallback, onTabReselectCallback };
}
