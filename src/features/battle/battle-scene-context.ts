import type { BattleTopic } from '@corvane/contract/battle';
import { createContext, use } from 'react';

export type BattleTabScene = 'topics' | 'search-opponent';

export type BattleSceneContextValue = {
  currentScene: BattleTabScene;
  selectedTopic: BattleTopic | null;
  /** From the start of a search until its battle opens, or it fails. */
  isSearching: boolean;
  /** Why there is no battle. */
  error: string | null;
  setCurrentScene: (scene: BattleTabScene) => void;
  selectTopic: (topicId: BattleTopic) => void;
  startBattleSearch: () => void;
  /** Each way out ends the search that is under way. */
  goBackToTopics: () => void;
  resetToTopics: () => void;
  /** Looks for the next opponent on the same topic. */
  goBackToSearchOpponent: () => void;
  refreshTrigger: number;
  triggerRefresh: () => void;
};

export const BattleSceneContext = createContext<BattleSceneContextValue | null>(null);

export function useBattleSceneContext() {
  const context = use(BattleSceneContext);
  if (!context) throw new Error('useBattleSceneContext must be used within a BattleSceneProvider');
  return context;
}
