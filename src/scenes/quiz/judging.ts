/*
 * Compares a choice with the data of its quiz and puts the result into one shape for the different
 * quiz types. Each judge returns the quiz, the raw answer, whether it is right and a readable
 * correct answer; getVerdict turns that into what a chapter shows. The functions keep no state, so
 * judging a choice twice gives the same result.
 */
import type {
  BinaryChoiceQuiz,
  CharacterPickerQuiz,
  MultipleChoiceQuiz,
  Quiz,
  TimelineQuiz,
  TrueFalseQuiz,
} from '@corvane/contract/quiz';

import { COMMON_STRINGS } from '@/texts/common-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';

import type { Explanation, QuizAnswer, QuizCharacter, QuizVerdict, TimelineEventName } from './quiz-types';

const { quizCharacterPicker, quizTimelineScene } = PAGES_STRINGS['bv.StoryPage'];

type BinaryAnswer = BinaryChoiceQuiz['data']['answers'][number];
type MultipleChoiceAnswer = MultipleChoiceQuiz['data']['answers'][number];

/**
 * answer is a fixed 'True' or 'False', while the readable text comes from COMMON_STRINGS and can
 * change with the texts.
 */
export const judgeTrueFalse = (quiz: TrueFalseQuiz, choice: boolean): QuizAnswer => ({
  quiz,
  answer: choice ? 'True' : 'False',
  isCorrect: choice === quiz.data.is_true,
  readableCorrectAnswer: getReadableCorrectAnswer(quiz),
});

/** Answers are told apart by their titles, since they have no ids: of two with one title, both are right or neither. */
export const judgeBinaryChoice = (quiz: BinaryChoiceQuiz, { title }: BinaryAnswer): QuizAnswer => ({
  quiz,
  answer: quiz.data.answers.findIndex((answer) => answer.title === title),
  isCorrect: title === quiz.data.answers[quiz.data.correct_answer]?.title,
  readableCorrectAnswer: getReadableCorrectAnswer(quiz),
});

/**
 * The answer is the id, not a position, so shuffling doesn't affect it. The comparison is strict:
 * 7 and '7' are different ids.
 */
export const judgeMultipleChoice = (quiz: MultipleChoiceQuiz, { id }: MultipleChoiceAnswer): QuizAnswer => ({
  quiz,
  answer: id,
  isCorrect: id === quiz.data.correct_answer,
  readableCorrectAnswer: getReadableCorrectAnswer(quiz),
});

/**
 * The verdict depends on the event name, so it holds even if both texts are equal. The answer
 * itself is recorded as text.
 */
export const judgeTimeline = (quiz: TimelineQuiz, event: TimelineEventName): QuizAnswer => ({
  quiz,
  answer: event === 'reference' ? quiz.data.reference_event_text : quiz.data.compared_event_text,
  isCorrect: event === getFirstEvent(quiz),
  readableCorrectAnswer: getReadableCorrectAnswer(quiz),
});

/**
 * Like multiple choice, this compares ids strictly and needs nothing else of the character.
 */
export const judgeCharacter = (quiz: CharacterPickerQuiz, { id }: QuizCharacter): QuizAnswer => ({
  quiz,
  answer: id,
  isCorrect: id === quiz.data.correct_answer,
  readableCorrectAnswer: getReadableCorrectAnswer(quiz),
});

/**
 * judgeTimeline and the badges of the timeline list both ask here, so the numbers shown agree with
 * the verdict.
 */
export const getFirstEvent = ({ data }: TimelineQuiz): TimelineEventName =>
  data.is_reference_event_first ? 'reference' : 'compared';

/**
 * correct_answer is a position for binary choice, but an id for multiple choice and the character
 * picker. If it fits no answer, the result is an empty string rather than an error.
 */
export function getReadableCorrectAnswer(quiz: Quiz): string {
  switch (quiz.type) {
    case 'true-false':
      return quiz.data.is_true ? COMMON_STRINGS.true : COMMON_STRINGS.false;
    case 'binary-choice':
      return quiz.data.answers[quiz.data.correct_answer]?.title ?? '';
    case 'multiple-choice':
      return quiz.data.answers.find(({ id }) => id === quiz.data.correct_answer)?.title ?? '';
    case 'timeline':
      return quiz.data.is_reference_event_first ? quiz.data.reference_event_text : quiz.data.compared_event_text;
    case 'character-picker':
      return quiz.data.answers.find(({ id }) => id === quiz.data.correct_answer)?.name ?? '';
  }
}

/** What a chapter shows after an answer. */
export const getVerdict = ({ quiz, isCorrect }: QuizAnswer): QuizVerdict =>
  isCorrect ? { correct: true } : { correct: false, explanation: getExplanation(quiz) };

/**
 * The prefix is shared by the quiz types, and only the timeline has its own suffix. A true-false
 * quiz whose statement is false gives 'It was ', 'False' and '.', while a timeline gives its text
 * in quotation marks.
 */
function getExplanation(quiz: Quiz): Explanation {
  const answer = getReadableCorrectAnswer(quiz);
  return {
    before: quizCharacterPicker.incorrectAnswerPrefix,
    bold: quiz.type === 'true-false' ? answer : `"${answer}"`,
    after:
      quiz.type === 'timeline' ? quizTimelineScene.incorrectAnswerSuffix : quizCharacterPicker.incorrectAnswerSuffix,
  };
}
