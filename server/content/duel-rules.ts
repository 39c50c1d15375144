import type { Quiz } from '@corvane/contract/quiz';

import { checkQuiz, type Tell } from './story-rules.ts';

export const LEAST_OF_STORY = 10;
export const LEAST_OF_TOPIC = 20;

/** A clock runs: what is longer can't be taken in at a glance. */
const MOST_LETTERS = 30;

const KINDS: Quiz['type'][] = ['true-false', 'binary-choice', 'multiple-choice', 'timeline', 'character-picker'];

/** `asked` are questions that the reader has answered before. */
export function checkDuel(quizzes: Quiz[], least: number, tell: Tell, asked: Quiz[] = []) {
  if (quizzes.length < least) tell(`has ${quizzes.length} questions, not ${least} or more`);
  const ids = quizzes.map(({ id }) => id);
  const twice = ids.filter((id, index) => ids.indexOf(id) < index);
  if (twice.length > 0) tell(`ids used twice: ${twice.join(', ')}`);

  const known = new Set(asked.map(subjectOf));
  for (const quiz of quizzes) {
    checkQuiz(quiz, tell);
    for (const answer of answersOf(quiz))
      if (answer.length < 1 || answer.length > MOST_LETTERS)
        tell(`quiz ${quiz.id}: an answer of ${answer.length} characters, not 1 to ${MOST_LETTERS}: "${answer}"`);
    if (known.has(subjectOf(quiz))) tell(`quiz ${quiz.id} has been asked before: "${subjectOf(quiz)}"`);
    known.add(subjectOf(quiz));
  }
  for (const kind of KINDS) {
    const ofKind = quizzes.filter(({ type }) => type === kind);
    if (ofKind.length > 0) checkSpread(kind, ofKind, tell);
    else tell(`has no ${kind} question`);
  }
}

/** Nobody may win by always pressing the same button. */
function checkSpread(kind: string, quizzes: Quiz[], tell: Tell) {
  const counts = Array.from({ length: Math.max(...quizzes.map((quiz) => answersOf(quiz).length || 2)) }, () => 0);
  for (const quiz of quizzes) counts[placeOf(quiz)]++;
  if (Math.max(...counts) - Math.min(...counts) > 1)
    tell(`right answers of ${kind} questions aren't spread evenly over their places: ${counts.join(', ')}`);
}

function answersOf({ data }: Quiz): string[] {
  if ('answers' in data) return data.answers.map((answer) => ('name' in answer ? answer.name : answer.title));
  return 'compared_event_text' in data ? [data.reference_event_text, data.compared_event_text] : [];
}

/** Where the right answer stands. */
function placeOf({ data }: Quiz) {
  if ('is_true' in data) return data.is_true ? 0 : 1;
  if ('is_reference_event_first' in data) return data.is_reference_event_first ? 0 : 1;
  const { answers, correct_answer } = data;
  return answers.findIndex((answer, index) => ('id' in answer ? answer.id : index) === correct_answer);
}

/** All timelines have one title, so their events tell them apart. */
const subjectOf = (quiz: Quiz) => (quiz.type === 'timeline' ? answersOf(quiz).toSorted().join(' / ') : quiz.title);
