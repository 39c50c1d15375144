import { openPage, pageStack, press } from './support/pages.ts';
import { expect, test } from './support/test.ts';

test.beforeEach(({ startFrom }) => startFrom('reader'));

test('a double tap opens one page, and the same page opens again later', async ({ page }) => {
  await page.goto('/');
  const story = page.getByText('The last queen of Egypt').filter({ visible: true }).first();
  await story.dblclick();
  await expect(page.getByTestId('bv.StoryPage')).toBeVisible();
  await expect(pageStack(page)).toHaveCount(2);

  await press(page, 'Close');
  await expect(pageStack(page)).toHaveCount(1);
  await page.waitForTimeout(500); // sooner, it would still count as the same tap
  await story.click();
  await expect(page.getByTestId('bv.StoryPage')).toBeVisible();
});

test('the keyboard goes on where it was, once what it opened is closed', async ({ page }) => {
  await page.goto('/');
  const flame = page.getByRole('button', { name: /^Streak/ }).first();
  await flame.press('Enter');
  await expect(page.getByText('Streak Milestones')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(flame).toBeFocused();

  await page.getByRole('tab', { name: 'Profile' }).click();
  const settings = page.getByRole('button', { name: 'Settings' });
  await settings.press('Enter');
  await expect(page.getByTestId('bv.SettingsPage')).toBeVisible();
  await press(page, 'Back');
  await expect(settings).toBeFocused();
});

test('a session that ends on a deep page leaves only the welcome page, and nothing to go back to', async ({
  page,
  server,
}) => {
  await openPage(page, 'bv.StoryPage', { storyId: 14 });
  await openPage(page, 'bv.AlertPage', { title: 'Over the story' });
  await openPage(page, 'bv.ConfirmationDrawer');
  await expect(pageStack(page)).toHaveCount(2);
  await server.disturb({ path: '/v1/', status: 401, times: 20 });
  await server.disturb({ path: '/o/token', status: 400 });
  await openPage(page, 'bv.StoryPage', { storyId: 15 });
  await expect(page.getByTestId('bv.WelcomePage')).toBeVisible();
  await expect(pageStack(page)).toHaveCount(1);
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});

test('a page that was reloaded closes onto the main screen', async ({ page }) => {
  await openPage(page, 'bv.StoryPage', { storyId: 14 });
  await page.reload();
  await expect(pageStack(page)).toHaveCount(1);
  await press(page, 'Close');
  await expect(page.getByTestId('bv.RootPage')).toBeVisible();
  await expect(pageStack(page)).toHaveCount(1);
});
