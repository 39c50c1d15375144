import type { BattleTopic } from '@corvane/contract/battle';

import { useAppSelector } from '@/store/hooks';
import { selectMultiplayerData } from '@/store/profile/profile-selectors';

/** How many battles the reader has won on each topic. */
export function useTopicWins() {
  const wins = useAppSelector(selectMultiplayerData);
  const topicWins: Record<BattleTopic, number> = {
    'ancient-rome': wins.ancient_rome ?? 0,
    britain: wins.britain ?? 0,
    'colonial-america': wins.colonial_america ?? 0,
    'united-states': wins.united_states ?? 0,
  };
  return {
    topicWins,
    getTopicWins: (topicId: BattleTopic) => topicWins[topicId],
    /** The next count. It is stored nowhere. */
    incrementTopicWins: (topicId: BattleTopic) => topicWins[topicId] + 1,
  };
}
