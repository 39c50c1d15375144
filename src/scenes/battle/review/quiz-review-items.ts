/*
 * Joins the quizzes of a battle with the reader's answer records and puts both answers into words.
 * The quizzes set the order and number of items; a record whose id matches no quiz is dropped. How
 * an answer is looked up depends on the quiz type: by index, by id, or not at all.
 */
import type { Quiz } from '@corvane/contract/quiz';

import type { AnsweredQuiz } from '@/foundation/placeholder-content';
import { COMMON_STRINGS } from '@/texts/common-strings';

export type QuizReviewItem = Quiz & { isCorrect: boolean; userAnswer: string; readableCorrectAnswer?: string };

type Review = { bossBattleQuizzes?: Quiz[]; quizReviewItems: AnsweredQuiz[] };

/** Every question of a battle with both answers in words. One that ran out of time was never answered. */
export const getProcessedQuizReviewItems = ({ bossBattleQuizzes = [], quizReviewItems }: Review): QuizReviewItem[] =>
  bossBattleQuizzes.map((quiz) => {
    // The first record with this id counts. Later the record is tested, not its value, so an
    // answer of 0 still counts as given.
    const answered = quizReviewItems.find(({ id }) => id === quiz.id);
    return {
      ...quiz,
      isCorrect: answered?.isCorrect ?? false,
      userAnswer: answered ? getReadableUserAnswer(quiz, answered.userAnswer) : COMMON_STRINGS.empty,
      readableCorrectAnswer: getReadableCorrectAnswer(quiz),
    };
  });

/** What can't be found among the answers is shown as it was kept. */
function getReadableUserAnswer(quiz: Quiz, answer: AnsweredQuiz['userAnswer']) {
  switch (quiz.type) {
    case 'binary-choice':
      // The answer is taken as an index: 1 gives the second title. Thor becomes NaN, finds no
      // element and is shown as Thor.
      return quiz.data.answers[Number(answer)]?.title ?? String(answer);
    case 'multiple-choice':
      return findById(quiz.data.answers, answer)?.title ?? String(answer);
    case 'character-picker':
      return findById(quiz.data.answers, answer)?.name ?? String(answer);
    default:
      return String(answer);
  }
}

function getReadableCorrectAnswer(quiz: Quiz) {
  switch (quiz.type) {
    case 'true-false':
      return quiz.data.is_true ? COMMON_STRINGS.yes : COMMON_STRINGS.no;
    case 'binary-choice':
      return quiz.data.answers[quiz.data.correct_answer]?.title ?? '';
    case 'multiple-choice':
      return findById(quiz.data.answers, quiz.data.correct_answer)?.title ?? '';
    case 'character-picker':
      return findById(quiz.data.answers, quiz.data.correct_answer)?.name ?? '';
    case 'timeline':
      // Tells where the compared event lies: if the reference, say Rome, came first, then Paris is
      // "After".
      return quiz.data.is_reference_event_first ? COMMON_STRINGS.after : COMMON_STRINGS.before;
    default:
      // The reader's own answer is still shown for such a type.
      return undefined;
  }
}

/** Some ids come as texts, some as numbers. */
const findById = <Answer extends { id: string | number }>(answers: Answer[], id: string | number) =>
  answers.find((answer) => String(answer.id) === String(id));
