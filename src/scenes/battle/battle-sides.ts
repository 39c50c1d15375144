import type { BattleData } from '@corvane/contract/battle';
import type { Story } from '@corvane/contract/story';

import type { BossBattleResults } from '@/foundation/placeholder-content';

type Battle = { story: Partial<Story>; isFromBattleScene?: boolean; battleData?: BattleData };

/** The hero of the story, or whom the server has found. */
export function getOpponent({ story, isFromBattleScene = false, battleData }: Battle) {
  const character = isFromBattleScene ? battleData?.opponent.chosen_character : story.main_character;
  return {
    character,
    name: isFromBattleScene ? battleData?.opponent.username : character?.name,
    imageUrl: character?.no_background_image_url,
  };
}

/** A tie is a loss. */
export const isBattleWon = ({ playerScore, opponentScore }: Pick<BossBattleResults, 'playerScore' | 'opponentScore'>) =>
  playerScore > opponentScore;
