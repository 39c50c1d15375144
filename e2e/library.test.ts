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
  await expect(story).toBeInViewport();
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

test('a character that was won becomes the guide on the profile, also after a reload', async ({ page, startFrom }) => {
  await startFrom('story-finished');
  await page.goto('/');
  const openProfile = async () => {
    await page.getByRole('tab', { name: 'Profile' }).click();
    await expect(page.getByText('character unlocked')).toBeVisible(); // and no card of the feed any more
  };
  await openProfile();
  const characters = page.getByRole('button', { name: 'Cleopatra' }).filter({ visible: true });
  await expect(characters).toHaveCount(1); // the won one
  await characters.click();
  await expect(page.getByText('Unlocked on')).toBeVisible();
  await expectAccessible(page);
  await press(page, 'MAKE CORVANE');
  await expect(page.getByRole('button', { name: 'CHOSEN CORVANE' })).toBeVisible();
  await press(page, 'Back');
  await expect(characters).toHaveCount(2); // and the guide, beside the name

  await page.reload();
  await openProfile();
  await expect(characters).toHaveCount(2);
  await characters.first().click();
  await expect(page.getByRole('button', { name: 'CHOSEN CORVANE' })).toBeVisible();
  await page.reload(); // which forgets whose page it was
  await expect(page).toHaveURL(/\/root-page/);
});

test('a collection opens from the feed, and a story from the collection', async ({ page, startFrom }) => {
  await startFrom('reader');
  await page.goto('/');
  await page.mouse.move(195, 400);
  const collection = page.getByRole('button', { name: 'Uneasy Crowns' }).first();
  await expect(async () => {
    await page.mouse.wheel(0, 300);
    await expect(collection).toBeInViewport({ timeout: 300 });
  }).toPass();
  await collection.click();
  await expect(page.getByText('Getting the throne was the easy part').last()).toBeInViewport();
  await expectAccessible(page);
  await press(page, 'Julius Caesar');
  await expect(page).toHaveURL(/\/story-page\?.*storyId=15/);
});
