import type { BattleData } from '@corvane/contract/battle';
import type { Quiz, QuizType } from '@corvane/contract/quiz';

/** All times are in milliseconds. The answers of a question stay hidden for this long, then fade in. */
export const QUIZ_ANSWER_FADE_IN_DELAY = 2100;
export const QUIZ_ANSWER_FADE_IN_DURATION = 400;
/** From the end of a question to the next one. */
export const QUIZ_TRANSITION_DELAY = 2000;

export const STREAK_BONUS_BASE = 25;
export const STREAK_BONUS_MULTIPLIER = 5;
/** Right answers in a row before a bonus is paid. */
export const STREAK_BONUS_MIN_STREAK = 3;

export const OPPONENT_ANSWER_DELAYS: Record<QuizType, { min: number; max: number }> = {
  'character-picker': { min: 3000, max: 8000 },
  'binary-choice': { min: 3000, max: 6000 },
  'multiple-choice': { min: 3000, max: 8000 },
  timeline: { min: 2000, max: 6000 },
  'true-false': { min: 2000, max: 6000 },
};

/** `streak` counts the answer that is being scored. */
export const getStreakBonus = (streak: number) =>
  streak < STREAK_BONUS_MIN_STREAK
    ? 0
    : STREAK_BONUS_BASE + (streak - STREAK_BONUS_MIN_STREAK) * STREAK_BONUS_MULTIPLIER;

/** For a match in which every answer is right. */
export function getMaxStreakBonus(questionCount: number) {
  let bonus = 0;
  for (let streak = STREAK_BONUS_MIN_STREAK; streak <= questionCount; streak++) bonus += getStreakBonus(streak);
  return bonus;
}

/** How long the simulated opponent thinks, drawn anew at each call. */
export function getOpponentAnswerDelay(quiz?: Quiz, battleData?: BattleData) {
  const { response_time_seconds_min: from, response_time_seconds_max: to } = battleData?.opponent.difficulty ?? {};
  const byType = OPPONENT_ANSWER_DELAYS[quiz?.type ?? 'character-picker'] ?? OPPONENT_ANSWER_DELAYS['character-picker'];
  const { min, max } = from && to ? { min: from * 1000, max: to * 1000 } : byType;
  return min + Math.random() * (max - min);
}
