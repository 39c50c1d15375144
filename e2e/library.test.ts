import type { StorySearchReply } from '@corvane/contract/story';

import { expectAccessible } from './support/accessibility.ts';
import { press } from './support/pages.ts';
import { expect, test } from './support/test.ts';

test('the library is searched page by page, and waits behind a story with its results', async ({ page, startFrom }) => {
  test.slow();
  await startFrom('long-library');
  await page.goto('/');
  await page.getByText('View all stories').click();
  const library = page.getByTestId('bv.AllStoriesPage');
  await expect(library.getByRole('button', { name: 'Cleopatra', exact: true })).toBeVisible();
  await expectAccessible(page);

  await press(page, 'Search stories');
  const field = library.getByRole('textbox', { name: 'Search stories' });
  await expect(field).toBeFocused();
  await field.fill(' the ');
  const thirdPage = page.waitForResponse(/\/story\/search\/\?q=the&limit=5&offset=10$/);
  const scroll = () => page.mouse.wheel(0, 500);
  await page.mouse.move(195, 500);
  const scrolling = setInterval(() => void scroll(), 200);
  const { objects } = (await (await thirdPage).json()) as StorySearchReply;
  clearInterval(scrolling);

  const story = library.getByRole('button', { name: objects[2].title, exact: true }).last();
  await expect(async () => {
    await scroll();
    await expect(story).toBeInViewport({ timeout: 300 });
  }).toPass();
  await story.click();
  await expect(page).toHaveURL(/\/story-page/);
  await press(page, 'Close');
  await expect(story).toBeVisible();
  await expect(field).toHaveValue(' the ');

  await press(page, 'Close search');
  await expect(field).toHaveValue('');
  await press(page, 'Search stories');
  await expect(field).toBeFocused();
  const hint = library.getByText('Try names like');
  await expect(hint).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(hint).toHaveCount(0);
  await page.keyboard.press('Escape');
  await expect(library).toHaveCount(0);
});
