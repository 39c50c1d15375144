import type { Page } from '@playwright/test';

import { press } from './support/pages.ts';
import { expect, test } from './support/test.ts';

const STORY = { title: 'Cleopatra', subtitle: 'The last queen of Egypt', chapter: 'The Queen in the Sack' };

const expectScene = (page: Page, text: string) =>
  expect(page.getByText(text, { exact: true }).filter({ visible: true }).last()).toBeVisible({ timeout: 10_000 });

const openStory = (page: Page) => page.getByText(STORY.subtitle).filter({ visible: true }).first().click();

test.beforeEach(({ startFrom }) => startFrom('reader'));

test('a reader opens a story, stops in the middle of a chapter, and goes on there later', async ({ page, server }) => {
  const countReports = async () =>
    (await server.seenRequests()).filter(({ method, path }) => method === 'POST' && path.includes('/progress')).length;
  await page.goto('/');
  await openStory(page);
  await press(page, 'START STORY');
  await expectScene(page, STORY.chapter);
  await press(page, 'Skip');

  // The first slide tells several things, and only leaving it counts.
  while ((await countReports()) === 0) {
    await press(page, 'CONTINUE');
    await page.waitForTimeout(700); // a quicker press is taken for a double one
  }
  const secondSlide = await readHeading(page);

  await press(page, 'Close');
  await press(page, 'Cancel');
  await expect.poll(() => readHeading(page)).toBe(secondSlide);
  await press(page, 'Close');
  await press(page, 'Exit chapter');
  await press(page, 'CONTINUE STORY');
  await expectScene(page, secondSlide);

  await press(page, 'Close');
  await press(page, 'Exit chapter');
  await expectScene(page, 'CONTINUE STORY');
  await press(page, 'Close');
  await expect(page.getByTestId('bv.StoryPage')).toHaveCount(0);
});

const readHeading = (page: Page) => page.getByRole('heading').filter({ visible: true }).last().innerText();

test('what is read in a tunnel is kept, and reaches the server after it', async ({ page, context, server }) => {
  await page.goto('/');
  await openStory(page);
  await press(page, 'START STORY');
  await expectScene(page, STORY.chapter);
  await context.setOffline(true);
  await press(page, 'Skip');
  let hasTried = false;
  page.on('requestfailed', (request) => (hasTried ||= request.url().includes('/progress')));
  while (!hasTried) {
    await press(page, 'CONTINUE');
    await page.waitForTimeout(700);
  }
  const secondSlide = await readHeading(page);
  await press(page, 'Close');
  await press(page, 'Exit chapter');
  await press(page, 'CONTINUE STORY');
  await expectScene(page, secondSlide);

  const getTaken = async () =>
    (await server.seenRequests()).filter(({ method, path }) => method === 'POST' && path.includes('/progress'));
  expect(await getTaken()).toEqual([]);
  await context.setOffline(false);
  await expect.poll(getTaken).toMatchObject([{ status: 200, body: { slide: 0 } }]);
});
