export type QuestionResult = 'unanswered' | 'correct' | 'incorrect';

export const SECONDS_PER_QUESTION = 10;

/** What a match shows. Every change makes a new record. */
export type MatchState = {
  currentQuizIndex: number;
  /** The position before this one; nothing at the first. */
  prevQuizIndex?: number;
  questionResults: QuestionResult[];
  /** Whole seconds. */
  timeRemaining: number;
  isTimerRunning: boolean;
  /** Also after the time ran out. */
  userAnswered: boolean;
  opponentAnswered: boolean;
  /** Right answers in a row. */
  currentStreak: number;
  opponentCurrentStreak: number;
  playerScore: number;
  opponentScore: number;
  correctAnswerPoints: number;
  speedPoints: number;
  streakPoints: number;
  opponentCorrectAnswerPoints: number;
  opponentSpeedPoints: number;
  opponentStreakPoints: number;
  hasAnsweredCorrectlyOnce: boolean;
  hasAnsweredWronglyOnce: boolean;
  isQuizCompleted: boolean;
};

export const IDLE_MATCH: MatchState = {
  currentQuizIndex: 0,
  questionResults: [],
  timeRemaining: SECONDS_PER_QUESTION,
  isTimerRunning: false,
  userAnswered: false,
  opponentAnswered: false,
  currentStreak: 0,
  opponentCurrentStreak: 0,
  playerScore: 0,
  opponentScore: 0,
  correctAnswerPoints: 0,
  speedPoints: 0,
  streakPoints: 0,
  opponentCorrectAnswerPoints: 0,
  opponentSpeedPoints: 0,
  opponentStreakPoints: 0,
  hasAnsweredCorrectlyOnce: false,
  hasAnsweredWronglyOnce: false,
  isQuizCompleted: false,
};
