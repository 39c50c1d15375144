import type { Quiz } from '@corvane/contract/quiz';

import { reportBadReply } from '@/api/report-bad-reply';

const MIN_BINARY_ANSWERS = 2;

/**
 * A newer server may send kinds that this app doesn't know. They are left out before anything is counted, so that the
 * number of questions, their scenes and their results agree.
 */
export const getKnownQuizzes = (quizzes: readonly Quiz[] = []) => quizzes.filter((quiz) => isKnown(quiz) || drop(quiz));

/** A chapter asks until the answer is right, so it can't ask what has no right answer. */
export const getAnswerableQuizzes = (quizzes: readonly Quiz[] = []) =>
  quizzes.filter((quiz) => hasRightAnswer(quiz) || drop(quiz));

const isKnown = ({ type }: Quiz) =>
  ['true-false', 'binary-choice', 'multiple-choice', 'timeline', 'character-picker'].includes(type);

function hasRightAnswer(quiz: Quiz): boolean {
  switch (quiz.type) {
    case 'true-false':
    case 'timeline':
      return true;
    case 'binary-choice':
      return quiz.data.answers.length >= MIN_BINARY_ANSWERS && quiz.data.correct_answer in quiz.data.answers;
    case 'multiple-choice':
    case 'character-picker':
      return quiz.data.answers.some(({ id }) => id === quiz.data.correct_answer);
    default:
      return false;
  }
}

function drop({ id, type }: Quiz) {
  reportBadReply(`quiz ${id} of type "${type}" can't be asked`);
  return false;
}
