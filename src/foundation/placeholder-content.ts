import type { Chapter, Quiz, StoryProgress } from '@corvane/contract/story';

/** The answer is an id, an index or a text, depending on the kind of question. */
export type AnsweredQuiz = Quiz & {
  isCorrect: boolean;
  userAnswer: string | number;
  readableCorrectAnswer: string | number;
};

export type BossBattleResults = {
  playerScore: number;
  opponentScore: number;
  /** Those that the reader has answered in time. */
  quizzes: AnsweredQuiz[];
  maxPossibleScore: number;
  correctAnswerPoints: number;
  speedPoints: number;
  streakPoints: number;
  opponentCorrectAnswerPoints: number;
  opponentSpeedPoints: number;
  opponentStreakPoints: number;
};

export const EMPTY_CHAPTER: Chapter = {
  id: -1,
  title: '',
  image_url: '',
  order: -1,
  card_color: '#FFFFFF',
  introduction: { texts: [] },
  slides: [],
  quizzes: [],
  total_slides: 0,
};

/** A new record each time, so that callers may fill it in. */
export const createEmptyStoryProgress = (): StoryProgress & { chapters: NonNullable<StoryProgress['chapters']> } => ({
  completed: false,
  completed_at: '',
  last_read: '',
  chapters: {},
});

export const EMPTY_BOSS_BATTLE_RESULTS: BossBattleResults = {
  playerScore: 0,
  opponentScore: 0,
  quizzes: [],
  maxPossibleScore: 0,
  correctAnswerPoints: 0,
  speedPoints: 0,
  streakPoints: 0,
  opponentCorrectAnswerPoints: 0,
  opponentSpeedPoints: 0,
  opponentStreakPoints: 0,
};
