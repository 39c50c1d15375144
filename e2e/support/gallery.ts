import { expect, type Page } from '@playwright/test';

/** The one way into the developers' gallery, which shows what the app is made of. */
export async function openGallery(page: Page, address = '') {
  await page.goto(`${address}/developer-menu-components-page`);
  await page.getByRole('button', { name: 'Gallery' }).click();
  await expect(page.locator('img[src*=splash]')).toHaveCount(0);
}
