import { getStreakBonus, STREAK_BONUS_MIN_STREAK, STREAK_BONUS_MULTIPLIER } from '@/scenes/quiz/match/match-rules';
import { getAnswerPoints, getMaxPossibleScore } from '@/scenes/quiz/match/match-scoring';
import { SECONDS_PER_QUESTION } from '@/scenes/quiz/match/match-state';

const { correct, speed } = getAnswerPoints({ secondsLeft: SECONDS_PER_QUESTION, streak: 1 });

/** The rules of a battle, in the numbers that it is scored by. */
export const BATTLE_HINTS = [
  `A right answer is worth ${correct} points.`,
  `Answer fast: every second left\nis worth ${speed / SECONDS_PER_QUESTION} points more.`,
  `You have ${SECONDS_PER_QUESTION} seconds per question.`,
  'The clock waits until you have read the question.',
  `Answer before the clock starts,\nand you get all ${speed} points for speed.`,
  `${STREAK_BONUS_MIN_STREAK} right answers in a row\nbring ${getStreakBonus(STREAK_BONUS_MIN_STREAK)} extra points.`,
  `The longer your streak, the higher its bonus:\n${STREAK_BONUS_MULTIPLIER} points more each time.`,
  'A wrong answer ends your streak.\nSo does a late one.',
  'A wrong answer costs no points.\nBetter guess than wait.',
  'Both of you get the same questions.',
  'Your opponent collects streaks, too.',
  'Be one point ahead:\na draw counts as a loss.',
  `Ten right answers in no time\nbring ${getMaxPossibleScore(10)} points.`,
  'Tap the timer to leave a battle.\nYour opponent wins it then.',
  'You can review all answers\nonce the battle is over.',
];
