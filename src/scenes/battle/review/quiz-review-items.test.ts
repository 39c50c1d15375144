/*
 * Checks how stored answers and answer keys turn into words. Each case runs one quiz, with one
 * answer record or none, through getProcessedQuizReviewItems and compares the whole item.
 */
import type { Quiz } from '@corvane/contract/quiz';

import { getProcessedQuizReviewItems } from './quiz-review-items';

/**
 * One id serves all quizzes, because each case passes a single quiz.
 */
const common = { id: 1, title: 'A?' };
/**
 * The ids in multiple mix numbers and texts, so its answers are found only if ids are compared as
 * texts.
 */
const QUIZZES = {
  trueFalse: { ...common, type: 'true-false', data: { is_true: false } },
  binary: {
    ...common,
    type: 'binary-choice',
    data: { answers: [{ title: 'Ra' }, { title: 'Zeus' }], correct_answer: 0 },
  },
  multiple: {
    ...common,
    type: 'multiple-choice',
    data: {
      answers: [
        { id: 3, title: 'Clay' },
        { id: '4', title: 'Silk' },
      ],
      correct_answer: '3',
    },
  },
  picker: {
    ...common,
    type: 'character-picker',
    data: {
      answers: [
        { id: 3, name: 'Hannibal', image_url: '' },
        { id: 4, name: 'Saladin', image_url: '' },
      ],
      correct_answer: 3,
    },
  },
  timeline: {
    ...common,
    type: 'timeline',
    data: { reference_event_text: 'Rome', compared_event_text: 'Paris', is_reference_event_first: true },
  },
  unanswerable: { ...common, type: 'binary-choice', data: { answers: [{ title: 'Ra' }], correct_answer: 5 } },
} satisfies Record<string, Quiz>;

// For binary, 1 is an index and gives Zeus, while Thor is no index and stays as it is.
test.each<[keyof typeof QUIZZES, string | number | undefined, string, string]>([
  ['trueFalse', 'True', 'True', 'No'],
  ['binary', 1, 'Zeus', 'Ra'],
  ['binary', 'Thor', 'Thor', 'Ra'],
  ['multiple', 4, 'Silk', 'Clay'],
  ['picker', '4', 'Saladin', 'Hannibal'],
  ['timeline', 'Paris', 'Paris', 'After'],
  ['timeline', undefined, 'Empty', 'After'],
  ['unanswerable', 0, 'Ra', ''],
])('%s, answered with %s, reads "%s" where "%s" was right', (name, answer, userAnswer, readableCorrectAnswer) => {
  const quiz = QUIZZES[name];
  // isCorrect is true even beside a wrong answer, since it is carried over and not worked out. The
  // blank readableCorrectAnswer must give way to the one derived from the quiz.
  const answered =
    answer === undefined ? [] : [{ ...quiz, isCorrect: true, userAnswer: answer, readableCorrectAnswer: '' }];
  expect(getProcessedQuizReviewItems({ bossBattleQuizzes: [quiz], quizReviewItems: answered })).toEqual([
    { ...quiz, isCorrect: answered.length > 0, userAnswer, readableCorrectAnswer },
  ]);
});
