/*
 * Turns seconds left and streaks into points, and an opponent's chance of being right into a set
 * of missed positions. The count of misses is fixed by rounding; only their places are left to the
 * shuffle.
 */
import { shuffleArray } from '@/foundation/shuffle-array';

import { getMaxStreakBonus, getStreakBonus } from './match-rules';
import { SECONDS_PER_QUESTION } from './match-state';

const CORRECT_ANSWER_POINTS = 100;
const MAX_SPEED_POINTS = 100;

export type AnswerPoints = { correct: number; speed: number; streak: number; total: number };

export const NO_POINTS: AnswerPoints = { correct: 0, speed: 0, streak: 0, total: 0 };

/** `streak` counts the answer that is being scored. */
export function getAnswerPoints({ secondsLeft, streak }: { secondsLeft: number; streak: number }): AnswerPoints {
  // Ten points a second: 7 seconds left give 70.
  const speed = Math.floor((secondsLeft * MAX_SPEED_POINTS) / SECONDS_PER_QUESTION);
  const bonus = getStreakBonus(streak);
  return { correct: CORRECT_ANSWER_POINTS, speed, streak: bonus, total: CORRECT_ANSWER_POINTS + speed + bonus };
}

export const getMaxPossibleScore = (questionCount: number) =>
  questionCount * (CORRECT_ANSWER_POINTS + MAX_SPEED_POINTS) + getMaxStreakBonus(questionCount);

/** Positions of the questions that an opponent of this skill gets wrong. */
export function drawMissedQuestions(questionCount: number, correctAnswerChance = 1): Set<number> {
  const missedCount = questionCount - Math.round(correctAnswerChance * questionCount);
  const positions = Array.from({ length: questionCount }, (_, position) => position);
  // A chance above 1 makes `missedCount` negative; without the `Math.max`, `slice(0, -2)` would
  // return all positions but the last two.
  return new Set(shuffleArray(positions).slice(0, Math.max(missedCount, 0)));
}
