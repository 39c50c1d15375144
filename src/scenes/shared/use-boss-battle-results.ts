import { useState } from 'react';

import { type BossBattleResults, EMPTY_BOSS_BATTLE_RESULTS } from '@/foundation/placeholder-content';

import type { BossBattleResultsChange } from '../quiz/match/boss-battle-quizzes-scene-context';

/** The running result of one boss battle or multiplayer match. */
export function useBossBattleResults() {
  const [bossBattleResults, setResults] = useState(EMPTY_BOSS_BATTLE_RESULTS);
  const [operations] = useState(() => ({
    updateBossBattleResults: (change: BossBattleResultsChange) =>
      setResults((results) => changeResults(results, change)),
    resetBossBattleResults: () => setResults(EMPTY_BOSS_BATTLE_RESULTS),
  }));
  return { bossBattleResults, ...operations };
}

const SUMS = [
  'playerScore',
  'opponentScore',
  'correctAnswerPoints',
  'speedPoints',
  'streakPoints',
  'opponentCorrectAnswerPoints',
  'opponentSpeedPoints',
  'opponentStreakPoints',
] as const satisfies (keyof BossBattleResults)[];

function changeResults(results: BossBattleResults, change: BossBattleResultsChange): BossBattleResults {
  const { quiz, maxPossibleScore = results.maxPossibleScore } = change;
  const next = { ...results, maxPossibleScore, quizzes: quiz ? [...results.quizzes, quiz] : results.quizzes };
  for (const field of SUMS) next[field] += change[field] ?? 0;
  return next;
}
