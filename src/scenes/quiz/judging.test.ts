/*
 * Tests the judges and the verdict on awkward data, such as equal titles, equal event texts and an
 * id of another type. The table holds results that are already judged, and toMatchObject compares
 * just the three named fields, so the quiz inside each answer isn't checked.
 */
import type { BinaryChoiceQuiz, MultipleChoiceQuiz, TimelineQuiz } from '@corvane/contract/quiz';

import { getVerdict, judgeBinaryChoice, judgeMultipleChoice, judgeTimeline, judgeTrueFalse } from './judging';

/**
 * correct_answer points to the second Rome. Choosing either one reports index 0, the first match,
 * and counts as right.
 */
const twins: BinaryChoiceQuiz = {
  id: 1,
  title: '',
  type: 'binary-choice',
  data: { answers: [{ title: 'Rome' }, { title: 'Rome' }, { title: 'Troy' }], correct_answer: 1 },
};
/**
 * The id is a number and correct_answer a string. Strict comparison finds no match, so the choice
 * is wrong and the readable answer is empty.
 */
const textId: MultipleChoiceQuiz = {
  id: 2,
  title: '',
  type: 'multiple-choice',
  data: { answers: [{ id: 7, title: 'Clay' }], correct_answer: '7' },
};
/**
 * With equal texts, only the event name can tell right from wrong. The compared event came first
 * here.
 */
const sameTexts: TimelineQuiz = {
  id: 3,
  title: '',
  type: 'timeline',
  data: { reference_event_text: 'War', compared_event_text: 'War', is_reference_event_first: false },
};
/**
 * The const assertion keeps type as the literal that judgeTrueFalse needs.
 */
const falsehood = { id: 4, title: '', type: 'true-false', data: { is_true: false } } as const;

test.each([
  ['answers of the same title are one answer', judgeBinaryChoice(twins, { title: 'Rome' }), 0, true, 'Rome'],
  ['another title is wrong', judgeBinaryChoice(twins, { title: 'Troy' }), 2, false, 'Rome'],
  ['a text is no number', judgeMultipleChoice(textId, { id: 7, title: 'Clay' }), 7, false, ''],
  ['events of the same text differ', judgeTimeline(sameTexts, 'reference'), 'War', false, 'War'],
  ['the second event came first', judgeTimeline(sameTexts, 'compared'), 'War', true, 'War'],
  ['a false statement is false', judgeTrueFalse(falsehood, false), 'False', true, 'False'],
])('%s', (_name, judged, answer, isCorrect, readableCorrectAnswer) => {
  expect(judged).toMatchObject({ answer, isCorrect, readableCorrectAnswer });
});

test('only a mistake is explained', () => {
  expect(getVerdict(judgeTrueFalse(falsehood, false))).toEqual({ correct: true });
  expect(getVerdict(judgeTrueFalse(falsehood, true)).explanation).toEqual({
    before: 'It was ',
    bold: 'False',
    after: '.',
  });
  // Event texts are put in quotation marks, unlike the plain False above.
  expect(getVerdict(judgeTimeline(sameTexts, 'reference')).explanation).toEqual({
    before: 'It was ',
    bold: '"War"',
    after: ' that happened first.',
  });
});
