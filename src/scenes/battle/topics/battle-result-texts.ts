import {
  BOSS_BATTLE_LOSS_ALTERNATE_TITLES,
  BOSS_BATTLE_LOSS_TITLES,
  BOSS_BATTLE_WIN_TITLES,
} from '@/foundation/boss-battle-titles';
import { pickOne } from '@/foundation/pick-one';
import { PAGES_STRINGS } from '@/texts/pages-strings';

const { firstWin, fifthWin, tenthWin } = PAGES_STRINGS['bv.StoryPage'].bossBattleMilestones;
const MILESTONES = new Map([
  [1, firstWin],
  [5, fifthWin],
  [10, tenthWin],
]);

/** Only these wins on a topic are worth a word. The topic's name stands between the two parts. */
export function getBossBattleMilestoneMessage(wins: number, topicName: string) {
  const milestone = MILESTONES.get(wins);
  return milestone ? { ...milestone, topicName } : null;
}

export const getRandomBossBattleLossTitle = (titles: readonly string[]) => pickOne(titles).toUpperCase();

/** The closer the loss, the kinder the title. */
export function getRandomBossBattleResultTitle(hasWon: boolean, playerScore?: number, opponentScore?: number) {
  if (hasWon) return pickOne(BOSS_BATTLE_WIN_TITLES).toUpperCase();
  const share = playerScore !== undefined && opponentScore ? playerScore / opponentScore : 0;
  if (share >= 0.75) return 'SO CLOSE!';
  if (share >= 0.5) return 'GOOD EFFORT!';
  return getRandomBossBattleLossTitle(share >= 0.25 ? BOSS_BATTLE_LOSS_TITLES : BOSS_BATTLE_LOSS_ALTERNATE_TITLES);
}
