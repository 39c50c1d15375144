import type { ReactNode } from 'react';

import { BattleSceneContext } from './battle-scene-context';
import { useOpponentSearch } from './use-opponent-search';

export const BattleSceneProvider = ({ children }: { children: ReactNode }) => (
  <BattleSceneContext value={useOpponentSearch()}>{children}</BattleSceneContext>
);
