import type { RootTab } from '@/foundation/controller-slots';

import { HomeScene } from '../home/home-scene';
import type { MainScreenArrival } from '../home/use-home-opened-event';
import { ComingSoonScene } from './coming-soon-scene';
import { ProfileScene } from './profile-scene';
import type { RootSceneProps } from './root-scene-handle';

/** What each tab shows. A scene takes `ref` and `isTabFocused` only if it wants to know of tab changes. */
export function RootScene({
  tab,
  arrival,
  isTabFocused,
}: RootSceneProps & { tab: RootTab; arrival: MainScreenArrival }) {
  if (tab === 'home') return <HomeScene isTabFocused={isTabFocused} {...arrival} />;
  return tab === 'profile' ? <ProfileScene isTabFocused={isTabFocused} /> : <ComingSoonScene tab={tab} />;
}
