import { readFileSync } from 'node:fs';

import type { Quiz } from '@corvane/contract/quiz';
import type { Page } from '@playwright/test';

import { press } from './support/pages.ts';
import { answerAll } from './support/quizzes.ts';
import { expect, test } from './support/test.ts';

type StoryFile = { chapters: { title: string; quizzes: Quiz[] }[] };

const storyFile = new URL('../server/content/stories/joan-of-arc/story.json', import.meta.url);
const { chapters }: StoryFile = JSON.parse(readFileSync(storyFile, 'utf8'));
const [first, second] = chapters;

test('a new reader finishes a chapter with one mistake, and goes on with the next one another day', async ({
  context,
  page,
  startFrom,
}) => {
  test.setTimeout(90_000);
  await startFrom('reader');
  await page.goto('/');
  await expect(page.getByTestId('bv.RootPage')).toBeVisible();
  await expect(page.getByText('Dive right back in')).toHaveCount(0);

  await page.getByRole('button', { name: 'Joan of Arc' }).first().click();
  await press(page, 'START STORY');
  await expect(page.getByText(first.title).filter({ visible: true }).last()).toBeVisible();
  await press(page, 'Skip');
  await readSlides(page);

  const [missed, ...others] = await answerAll(page, first.quizzes);
  expect(others).toHaveLength(first.quizzes.length);
  expect(others.at(-1)).toBe(missed);

  await press(page, 'Go home');
  await press(page, 'Close');
  await expect(page.getByText('Dive right back in')).toBeVisible();
  await expect(page.getByText('3 chapters left').first()).toBeVisible();

  await page.close();
  const laterPage = await context.newPage();
  await laterPage.goto('/');
  await expect(laterPage.getByText('Dive right back in')).toBeVisible();
  await laterPage.getByRole('button', { name: second.title }).first().click();
  await press(laterPage, 'CONTINUE STORY');
  await expect(laterPage.getByText(second.title).filter({ visible: true }).last()).toBeVisible();
});

/** Reads on, and decides where a slide asks to, until the quizzes come. */
async function readSlides(page: Page) {
  const goOn = page.getByRole('button', { name: 'CONTINUE' }).filter({ visible: true }).last();
  const choice = page.getByRole('button', { name: 'A man’s clothes' });
  const quizzes = page.getByRole('progressbar', { name: 'Quiz progress' });
  await expect(async () => {
    if (await choice.isVisible()) await choice.click({ timeout: 1000 });
    if (await goOn.isVisible()) await goOn.click({ timeout: 1000 });
    await expect(quizzes).toBeVisible({ timeout: 700 });
  }).toPass();
}
