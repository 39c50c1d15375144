import type { Quiz } from '@corvane/contract/quiz';
import type { Page } from '@playwright/test';

import { press } from './pages.ts';

/** Answers the first question wrong and the others right. Gives the titles of all questions, in the order asked. */
export async function answerAll(page: Page, quizzes: Quiz[]) {
  const asked: string[] = [];
  while (asked.length <= quizzes.length) {
    const quiz = await findNextQuiz(page, quizzes, asked.at(-1));
    await press(page, nameAnswer(quiz, asked.length > 0));
    await press(page, 'CONTINUE');
    asked.push(getShownTitle(quiz));
  }
  return asked;
}

export async function findNextQuiz(page: Page, quizzes: Quiz[], answered?: string) {
  const titles = quizzes.map(getShownTitle).filter((title) => title !== answered);
  const question = page.getByText(new RegExp(titles.map(RegExp.escape).join('|'))).filter({ visible: true });
  const shown = await question.textContent();
  const quiz = quizzes.find((candidate) => shown?.includes(getShownTitle(candidate)));
  if (!quiz) throw new Error(`No quiz asks "${shown}"`);
  return quiz;
}

/** All timelines ask the same. */
export const getShownTitle = ({ type, title }: Quiz) => (type === 'timeline' ? 'Which happened first?' : title);

/** What to press, for a right answer or a wrong one. */
export function nameAnswer({ type, data }: Quiz, isRight: boolean) {
  if (type === 'true-false') return data.is_true === isRight ? 'True' : 'False';
  if (type === 'timeline')
    return data.is_reference_event_first === isRight ? data.reference_event_text : data.compared_event_text;
  if (type === 'binary-choice')
    return data.answers.find((_, index) => (index === data.correct_answer) === isRight)?.title ?? '';
  if (type === 'multiple-choice')
    return data.answers.find(({ id }) => (id === data.correct_answer) === isRight)?.title ?? '';
  throw new Error(`No journey has met a quiz of type "${type}"`);
}
