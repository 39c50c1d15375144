import { readFileSync } from 'node:fs';

import type { Quiz } from '@corvane/contract/quiz';
import type { Page } from '@playwright/test';

import { expectAccessible } from './support/accessibility.ts';
import { press } from './support/pages.ts';
import { findNextQuiz, nameAnswer } from './support/quizzes.ts';
import { expect, test } from './support/test.ts';

const topicFile = new URL('../server/content/topics/ancient-rome.json', import.meta.url);
const quizzes: Quiz[] = JSON.parse(readFileSync(topicFile, 'utf8')).slice(0, 3);

test('a battle on a topic is won, read again and followed by another', async ({ page, server, startFrom }) => {
  test.setTimeout(120_000);
  const lostTexts: string[] = []; // the intro's animation would show "OPPONENT" and "Topic" instead
  page.on('console', (message) => {
    if (message.text().includes('text run')) lostTexts.push(message.text());
  });
  await startFrom('short-battles');
  await page.goto('/');
  await page.getByRole('tab', { name: 'Battle' }).click();
  await expectAccessible(page);
  await press(page, 'Ancient Rome, 0 wins');
  await expectBattle(page);
  await readRules(page);
  expect(lostTexts).toEqual([]);

  const first = await findNextQuiz(page, quizzes);
  await press(page, nameAnswer(first, true));
  const second = await findNextQuiz(page, quizzes, first.title);
  await press(page, nameAnswer(second, false));
  await expect(page.getByText('First win on Ancient Rome! 🥉')).toBeVisible({ timeout: 45_000 });

  await press(page, 'Review answers');
  for (const { title } of quizzes) await expect(page.getByText(title)).toBeVisible();
  await press(page, 'Close');
  await press(page, 'Play Again');
  await expectBattle(page);
  await press(page, 'Battle menu');
  await press(page, 'Exit');
  await expect(page.getByTestId('bv.MultiplayerBattlePage')).toBeHidden();
  const card = page.getByRole('button', { name: 'Ancient Rome, 1 win' });
  await expect(card).toContainText('0');
  await expect(card).toContainText('1');

  const requests = await server.seenRequests();
  const count = (end: string) => requests.filter(({ path }) => path.includes(end)).length;
  expect([count('/mp/start_battle'), count('/mp/finish_battle')]).toEqual([2, 1]);
});

const expectBattle = (page: Page) =>
  expect(page.getByTestId('bv.MultiplayerBattlePage')).toBeVisible({ timeout: 10_000 });

/** Each slide fades out over the next one, and its button no longer counts. */
async function readRules(page: Page) {
  for (const [text, button] of [
    ['This is a', 'CONTINUE'],
    ['for more points', 'CONTINUE'],
    ['Good luck!', 'START BATTLE'],
  ]) {
    await press(page, button);
    await expect(page.getByText(text)).toHaveCount(0);
  }
}
