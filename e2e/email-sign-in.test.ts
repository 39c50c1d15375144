import type { Page } from '@playwright/test';

import { expectAccessible } from './support/accessibility.ts';
import { openGallery } from './support/gallery.ts';
import { expect, test } from './support/test.ts';

const ADDRESS = 'newcomer@corvane.example';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

test.beforeEach(async ({ page, startFrom }) => {
  await startFrom('reader-mid-story');
  await openGallery(page);
  await press(page, 'Core');
});

test('a newcomer signs up with an address and the code that is sent there', async ({ page, server }) => {
  await press(page, 'E-mail sheet');
  const sheet = page.getByRole('dialog');
  const field = sheet.getByRole('textbox');
  await expect(field).toBeInViewport();
  await expectAccessible(page);
  await field.fill('newcomer');
  await field.press('Enter');
  await expect(sheet.getByText('Please enter a valid email address')).toBeVisible();

  await field.fill(ADDRESS);
  await press(page, 'Continue');
  await expect(sheet.getByText('Check your email')).toBeVisible();
  await expectAccessible(page);
  const { code } = await server.readMail(ADDRESS);
  await field.fill(`${code.slice(0, 2)}-${code.slice(2, 4)} ${code.slice(4)}`);
  await press(page, 'Continue');

  await expect(page.getByTestId('sign-in-outcomes')).toHaveText('signup');
  await expect(sheet).toHaveCount(0);
});

test('the sheet opens and closes each time, whatever was asked of it before', async ({ page }) => {
  const sheet = page.getByRole('dialog');
  let cancelled = 0;
  const expectCancelled = async () => {
    cancelled += 1;
    await expect(sheet).toHaveCount(0);
    await expect(page.getByTestId('sign-in-outcomes')).toHaveText(Array(cancelled).fill('cancelled').join(', '));
  };
  for (let round = 0; round < 2; round += 1) {
    await press(page, 'Close what is closed');
    await press(page, 'Open and close');
    await expectCancelled();
    await press(page, 'E-mail sheet');
    await expect(sheet.getByRole('textbox')).toBeInViewport();
    await page.keyboard.press('Escape');
    await expectCancelled();
  }
  await expect(page.getByRole('heading', { name: 'Components' })).toBeVisible();
});
