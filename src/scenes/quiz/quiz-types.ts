import type { CharacterPickerQuiz, Quiz } from '@corvane/contract/quiz';

/** The untimed quiz that ends a chapter, or a timed match. */
export type QuizContextKind = 'chapter' | 'bossBattle';

export type AnswerValue = string | number;

/** What a quiz scene hands on once the user has answered. */
export type QuizAnswer = {
  quiz: Quiz;
  answer: AnswerValue;
  isCorrect: boolean;
  readableCorrectAnswer?: string;
};

/** A historical figure to pick. */
export type QuizCharacter = CharacterPickerQuiz['data']['answers'][number];

export type TimelineEventName = 'reference' | 'compared';

export type TimelineEvent = { text: string; event: TimelineEventName };

/** One sentence whose middle is bold. */
export type Explanation = { before: string; bold: string; after: string };

export type QuizVerdict = { correct: boolean; explanation?: Explanation };

/** What a quiz scene asks of its feedback panel. */
export type QuizFeedbackHandle = { showResults: (verdict: QuizVerdict) => void };

/** Of an answer tile: "correct" and "incorrect" tell the verdict on a chosen timeline event. */
export type QuizTileState = 'default' | 'selected' | 'correct' | 'incorrect';
