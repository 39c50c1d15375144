import type { RootTab } from '@/foundation/controller-slots';
import type { RootSceneProps } from '@/ui/root-tabs/root-scene-handle';

import { BattleScene } from '../battle/battle-scene';
import { HomeScene } from '../home/home-scene';
import type { MainScreenArrival } from '../home/use-home-opened-event';
import { HighlightsScene } from '../highlights/highlights-scene';
import { ProfileScene } from './profile-scene';

/** What each tab shows. A scene takes `ref` and `isTabFocused` only if it wants to know of tab changes. */
export function RootScene({ tab, arrival, ...scene }: RootSceneProps & { tab: RootTab; arrival: MainScreenArrival }) {
  switch (tab) {
    case 'home':
      return <HomeScene isTabFocused={scene.isTabFocused} {...arrival} />;
    case 'highlights':
      return <HighlightsScene isTabFocused={scene.isTabFocused} />;
    case 'battle':
      return <BattleScene {...scene} />;
    default:
      return <ProfileScene isTabFocused={scene.isTabFocused} />;
  }
}
