import { getStreakBonus, STREAK_BONUS_MIN_STREAK, STREAK_BONUS_MULTIPLIER } from '@/scenes/quiz/match/match-rules';
import { getAnswerPoints, getMaxPossibleScore } from '@/scenes/quiz/match/match-scoring';
import { SECONDS_PER_QUESTION } from '@/scenes/quiz/match/match-state';
import { BATTLE_TEXTS } from '@/texts/pages/battle';

const { correct, speed } = getAnswerPoints({ secondsLeft: SECONDS_PER_QUESTION, streak: 1 });

export const BATTLE_HINTS = BATTLE_TEXTS.hints({
  correct,
  speed,
  speedPerSecond: speed / SECONDS_PER_QUESTION,
  seconds: SECONDS_PER_QUESTION,
  streak: STREAK_BONUS_MIN_STREAK,
  streakBonus: getStreakBonus(STREAK_BONUS_MIN_STREAK),
  streakStep: STREAK_BONUS_MULTIPLIER,
  bestScore: getMaxPossibleScore(10),
});
