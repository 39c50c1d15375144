import { readFileSync } from 'node:fs';

import type { Quiz } from '@corvane/contract/quiz';
import type { Page } from '@playwright/test';

import { expectAccessible } from './support/accessibility.ts';
import { press } from './support/pages.ts';
import { answerAll } from './support/quizzes.ts';
import { expect, type Server, test } from './support/test.ts';

const storyFile = new URL('../server/content/stories/joan-of-arc/story.json', import.meta.url);
const [{ quizzes }]: { quizzes: Quiz[] }[] = JSON.parse(readFileSync(storyFile, 'utf8')).chapters;
const FIRST_CHAPTER = 181;

/** As if every slide of Joan's first chapter had been read on another phone. */
async function readSlides({ address }: Server, { access_token }: { access_token: string }) {
  const reply = await fetch(`${address}/v1/chapter/${FIRST_CHAPTER}/progress/`, {
    method: 'POST',
    headers: { authorization: `Bearer ${access_token}`, 'content-type': 'application/json' },
    body: JSON.stringify({ slide: 3 }),
  });
  expect(reply.status).toBe(200);
}

async function finishChapter(page: Page) {
  await page.getByRole('button', { name: 'Joan of Arc' }).first().click();
  await press(page, 'CONTINUE STORY');
  await answerAll(page, quizzes);
  await press(page, 'Go home');
  await press(page, 'Close');
}

const flameOf = (page: Page) => page.getByRole('button', { name: /^Streak: / }).filter({ visible: true });

test('a finished chapter is celebrated on the main screen', async ({ page, server, startFrom }) => {
  test.slow();
  await readSlides(server, await startFrom('streak-30'));
  await page.goto('/');
  await finishChapter(page);
  await expect(page.getByText('Day 31 of your streak')).toBeVisible({ timeout: 10_000 });
});

test('freezes save a streak, and it stays saved', async ({ page, server, startFrom }) => {
  test.slow();
  await readSlides(server, await startFrom('two-freezes'));
  await page.goto('/');
  const flame = flameOf(page);
  await flame.click();
  const sheet = page.getByRole('heading', { name: 'Streak', exact: true });
  await expect(page.getByRole('img', { name: /missed, a freeze can save it/ }).filter({ visible: true })).toHaveCount(
    2,
  );
  await expect(page.getByText('freezes left')).toBeVisible();
  await expectAccessible(page);
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();

  await finishChapter(page);
  await expect(page.getByText('Day 6 of your streak')).toBeVisible({ timeout: 10_000 });
  await expect(flame).toHaveAccessibleName('Streak: 6 days');
  await press(page, /Joan of Arc/);
  await press(page, 'Close');
  await page.waitForTimeout(1500); // what was waiting for the main screen has come by now
  await expect(flame).toHaveAccessibleName('Streak: 6 days');
  await flame.click();
  await expect(page.getByText('freezes left')).toBeVisible();
  await expect(page.getByRole('img', { name: /saved by a freeze/ }).filter({ visible: true })).toHaveCount(2);
});

test('a new day begins while the app is open', async ({ page, server, startFrom }) => {
  await page.clock.install({ time: '2027-03-09T23:50:00Z' });
  await startFrom('goal-reached', { now: '2027-03-09T23:50:00Z' });
  await page.goto('/');
  const flame = flameOf(page);
  const expectToday = async (name: string) => {
    await flame.click();
    await expect(page.getByRole('img', { name })).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(page.getByRole('img', { name })).toBeHidden();
  };
  await expectToday('9 March, today, goal reached');

  await page.clock.setSystemTime('2027-03-10T00:10:00Z');
  await server.setTime('2027-03-10T00:10:00Z');
  await page.evaluate(() => {
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { configurable: true, get: () => state });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
  await expectToday('10 March, today, goal still open');
});

test('the month beside this one has its own days', async ({ page, startFrom }) => {
  const now = '2027-03-09T12:00:00Z';
  await page.clock.install({ time: now });
  await startFrom('full-calendar', { now });
  await page.goto('/');
  await flameOf(page).click();
  await expect(page.getByRole('img', { name: '27 February, goal reached' })).toBeAttached();
});

test('no number of quick presses leaves an empty veil', async ({ page, startFrom }) => {
  await startFrom('full-calendar');
  await page.goto('/');
  const [box] = [await flameOf(page).boundingBox()];
  if (!box) throw new Error('There is no flame.');
  for (const pause of [320, 60, 60, 400]) {
    await page.mouse.click(box.x + 10, box.y + 10); // whatever lies there by then
    await page.waitForTimeout(pause);
  }
  const isPanelShown = await page.getByText('Streak Milestones').isVisible();
  await expect(page.getByRole('button', { name: 'Close' }).filter({ visible: true })).toHaveCount(isPanelShown ? 1 : 0);
});

test('the panel follows the finger after some slack, and leaves with a flick', async ({ page, startFrom }) => {
  test.slow();
  await startFrom('full-calendar');
  await page.goto('/');
  const flame = flameOf(page);
  const title = page.getByRole('heading', { name: 'Streak', exact: true });
  const readTop = async () => (await title.boundingBox())?.y ?? NaN;
  async function open() {
    await flame.click();
    await expect(title).toBeInViewport({ ratio: 1 });
    await page.waitForTimeout(500); // it slides in
    return readTop();
  }
  async function drag(from: number, distance: number, steps = 10) {
    await page.mouse.move(195, from);
    await page.mouse.down();
    await page.mouse.move(195, from - distance, { steps });
  }
  const ON_PANEL = 600;
  const BELOW_PANEL = 800;

  // The first points of a drag are needed to tell it from a tap.
  for (const [from, distance, least, most] of [
    [ON_PANEL, 30, 0, 0],
    [ON_PANEL, 100, 45, 68],
    [BELOW_PANEL, 60, 40, 60],
    [BELOW_PANEL, -30, 0, 0],
  ]) {
    const top = await open();
    await drag(from, distance);
    await page.waitForTimeout(300); // a finger that rests has no speed
    const moved = top - (await readTop());
    expect(moved, `${distance} from ${from}`).toBeGreaterThanOrEqual(least);
    expect(moved, `${distance} from ${from}`).toBeLessThanOrEqual(most);
    await page.mouse.up();
    await expect.poll(readTop).toBe(top);
    await page.keyboard.press('Escape');
    await expect(title).toBeHidden();
  }
  for (const from of [ON_PANEL, BELOW_PANEL]) {
    await open();
    await expect(async () => {
      await drag(from, 500, 3); // on a busy machine it isn't always a flick
      await page.mouse.up();
      await expect(title).toBeHidden({ timeout: 1000 });
    }).toPass();
  }
  await open();
  await page.mouse.click(195, BELOW_PANEL);
  await expect(title).toBeHidden();
});
