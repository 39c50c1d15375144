type BattleNumbers = Record<
  'correct' | 'speed' | 'speedPerSecond' | 'seconds' | 'streak' | 'streakBonus' | 'streakStep' | 'bestScore',
  number
>;

export const BATTLE_TEXTS = {
  /** For screen readers: the card shows the wins as a trophy and a number. */
  topicCard: (title: string, wins: number) => `${title}, ${wins} ${wins === 1 ? 'win' : 'wins'}`,

  /** The rules of a battle, in the numbers that it is scored by. The best score is that of ten questions. */
  hints: ({ correct, speed, speedPerSecond, seconds, streak, streakBonus, streakStep, bestScore }: BattleNumbers) => [
    `A right answer is worth ${correct} points.`,
    `Answer fast: every second left\nis worth ${speedPerSecond} points more.`,
    `You have ${seconds} seconds per question.`,
    'The clock waits until you have read the question.',
    `Answer before the clock starts,\nand you get all ${speed} points for speed.`,
    `${streak} right answers in a row\nbring ${streakBonus} extra points.`,
    `The longer your streak, the higher its bonus:\n${streakStep} points more each time.`,
    'A wrong answer ends your streak.\nSo does a late one.',
    'A wrong answer costs no points.\nBetter guess than wait.',
    'Both of you get the same questions.',
    'Your opponent collects streaks, too.',
    'Be one point ahead:\na draw counts as a loss.',
    `Ten right answers in no time\nbring ${bestScore} points.`,
    'Tap the timer to leave a battle.\nYour opponent wins it then.',
    'You can review all answers\nonce the battle is over.',
  ],
};
