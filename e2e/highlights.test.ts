import { readFileSync } from 'node:fs';

import { expectAccessible } from './support/accessibility.ts';
import { press } from './support/pages.ts';
import { expect, test } from './support/test.ts';

const file = new URL('../server/content/highlights.json', import.meta.url);
const highlights: { title: string; story_id: number }[] = JSON.parse(readFileSync(file, 'utf8'));

test('a reader swipes on and on, and opens the story of a film from its hero', async ({ page, server, startFrom }) => {
  test.slow(); // a dozen films
  await startFrom('reader');
  await page.goto('/');
  await page.getByRole('tab', { name: 'Highlights' }).click();

  const seen: string[] = [];
  await page.mouse.move(195, 300);
  while (seen.length < 12) {
    const another = expect.not.stringContaining(seen.at(-1) ?? 'none yet');
    await expect.poll(() => page.evaluate(listPlayingFilms)).toEqual([another]);
    seen.push(...(await page.evaluate(listPlayingFilms)));
    if (seen.length < 12) await page.mouse.wheel(0, 700);
  }
  expect(new Set(seen).size).toBe(12);
  await expectAccessible(page);

  const title = seen[11];
  const film = page.getByRole('group', { name: title, exact: true });
  await film.getByRole('button', { name: 'Open the story' }).click();
  await expect(page.getByTestId('bv.StoryPage')).toBeVisible();
  expect(await page.evaluate(listPlayingFilms)).toEqual([]);
  const story = highlights.find((highlight) => highlight.title === title)?.story_id;
  expect((await server.seenRequests()).map(({ path }) => path)).toContain(`/v1/story/${story}/`);
  await press(page, 'Close');
  await film.getByRole('button', { name: 'Play' }).click();
  await expect.poll(() => page.evaluate(listPlayingFilms)).toEqual([title]);
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect.poll(() => page.evaluate(listPlayingFilms)).toEqual([]);
  const caption = page.getByTestId('highlights-scene').getByText(title, { exact: true });
  expect(
    await caption.evaluate((text) => text.checkVisibility({ opacityProperty: true, visibilityProperty: true })),
  ).toBe(false);
});

/** Runs in the page. */
const listPlayingFilms = () =>
  [...document.querySelectorAll('video')]
    .filter((video) => !video.paused)
    .map((video) => video.closest('[role=group]')?.getAttribute('aria-label') ?? '');
