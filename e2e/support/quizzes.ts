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
    asked.push(quiz.title);
  }
  return asked;
}

async function findNextQuiz(page: Page, quizzes: Quiz[], answered?: string) {
  const titles = quizzes.map(({ title }) => title).filter((title) => title !== answered);
  const question = page.getByText(new RegExp(titles.map(RegExp.escape).join('|'))).filter({ visible: true });
  const shown = await question.textContent();
  const quiz = quizzes.find(({ title }) => shown?.includes(title));
  if (!quiz) throw new Error(`No quiz asks "${shown}"`);
  return quiz;
}

/** What to press, for a right answer or a wrong one. */
function nameAnswer({ type, data }: Quiz, isRight: boolean) {
  if (type === 'true-false') return data.is_true === isRight ? 'True' : 'False';
  if (type === 'multiple-choice')
    return data.answers.find(({ id }) => (id === data.correct_answer) === isRight)?.title ?? '';
  throw new Error(`This chapter has no quiz of type "${type}"`);
}
