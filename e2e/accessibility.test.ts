import { expectAccessible } from './support/accessibility.ts';
import { openPage } from './support/pages.ts';
import { expect, test } from './support/test.ts';

test('the welcome page is accessible', async ({ page, startFrom }) => {
  await startFrom('new-user', { as: 'newcomer' });
  await page.goto('/');
  await expect(page.getByRole('button', { name: /^(Skip|Get started)$/i })).toBeVisible();
  await expectAccessible(page);
});

test('the main screen is accessible', async ({ page, startFrom }) => {
  await startFrom('reader-mid-story');
  await page.goto('/');
  await expect(page.getByText('2 chapters left').first()).toBeVisible();
  await expectAccessible(page);
});

test('an alert is accessible', async ({ page, startFrom }) => {
  await startFrom('reader');
  await openPage(page, 'bv.AlertPage', { title: 'Well read', description: 'Come back tomorrow.' });
  const alert = page.getByRole('dialog', { name: 'Well read' });
  await expect(alert).toBeInViewport({ ratio: 1 });
  await expect(alert).toBeFocused();
  await expectAccessible(page);
});

test('a drawer is accessible', async ({ page, startFrom }) => {
  await startFrom('reader');
  await page.goto('/');
  const search = page.getByRole('button', { name: 'Search stories' });
  await search.focus();
  await openPage(page, 'bv.ConfirmationDrawer', { title: 'Leave?', description: 'The chapter waits for you.' });
  await expect(page.getByRole('button', { name: 'Confirm' })).toBeInViewport({ ratio: 1 });
  await expect(page.getByRole('dialog', { name: 'Leave?' })).toBeFocused();
  await expectAccessible(page);
  await page.keyboard.press('Escape');
  await expect(search).toBeFocused(); // where the reader was before
});
