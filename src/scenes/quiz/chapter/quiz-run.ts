import type { Quiz } from '@corvane/contract/quiz';

/** One passage through a chapter's quizzes. A quiz answered wrongly is asked again at the end of the order. */
export type QuizRun = {
  shownQuizzes: readonly Quiz[];
  index: number;
  previousIndex?: number;
  /** Continue counts only in the second step. */
  step: 'asking' | 'answered' | 'complete';
  correctQuizIds: readonly number[];
  streak: number;
};

export const startRun = (quizzes: readonly Quiz[]): QuizRun => ({
  shownQuizzes: quizzes,
  index: 0,
  step: 'asking',
  correctQuizIds: [],
  streak: 0,
});

export function recordAnswer(run: QuizRun, quiz: Quiz, isCorrect: boolean): QuizRun {
  const answered = { ...run, step: 'answered' } as const;
  return isCorrect
    ? { ...answered, correctQuizIds: [...run.correctQuizIds, quiz.id], streak: run.streak + 1 }
    : { ...answered, shownQuizzes: [...run.shownQuizzes, quiz], streak: 0 };
}

export const moveTo = (run: QuizRun, index: number): QuizRun => ({
  ...run,
  index,
  previousIndex: run.index,
  step: 'asking',
});
