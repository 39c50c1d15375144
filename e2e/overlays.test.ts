import type { Page } from '@playwright/test';

import { openByName } from './support/placeholders.ts';
import { expect, test } from './support/test.ts';

/** Opens a page that is not one of the placeholders, over whatever shows now. */
async function open(page: Page, pageName: string) {
  const input = page.getByLabel('Open a page by name').filter({ visible: true }).last();
  await input.fill(pageName);
  await input.press('Enter');
}

/** Two pages of the developers' lie beneath: one page closed too many would show. */
async function expectMenuOnTop(page: Page) {
  await expect(page).toHaveURL(/developer-menu-options-page/);
  await page.waitForTimeout(500); // a second step back would come late
  await expect(page).toHaveURL(/developer-menu-options-page/);
}

test.beforeEach(async ({ page, server }) => {
  await server.startFrom('new-user');
  await page.goto('/developer-menu-page');
  await openByName(page, 'bv.DeveloperMenuOptionsPage');
});

test('a drawer rises from the lower edge, and every way out closes it alone', async ({ page }) => {
  test.slow(); // six drawers, one after the other
  const confirm = page.getByRole('button', { name: 'Confirm' });
  const waysOut = [
    () => confirm.click(),
    () => page.getByRole('button', { name: 'Cancel' }).dblclick(),
    () => page.mouse.click(195, 100), // on the dimmed page above it
    () => page.keyboard.press('Escape'),
    async () => {
      await page.mouse.move(195, 670); // the empty band at the top of the sheet
      await page.mouse.down();
      await page.mouse.move(195, 830, { steps: 8 });
      await page.mouse.up();
    },
  ];
  for (const leave of waysOut) {
    await open(page, 'bv.ConfirmationDrawer');
    await expect(confirm).toBeInViewport({ ratio: 1 });
    await page.waitForTimeout(500); // the sheet has come to rest
    await leave();
    await expect(confirm).toHaveCount(0);
    await expectMenuOnTop(page);
  }

  await open(page, 'bv.ConfirmationDrawer');
  await page.waitForURL(/confirmation-drawer/);
  await page.keyboard.press('Escape'); // the sheet is hardly there yet
  await expectMenuOnTop(page);
});

test('an alert fades out before it goes, once for two taps', async ({ page }) => {
  const card = page.getByRole('dialog');
  const waysOut = [
    () => page.getByRole('button', { name: 'Close' }).dblclick(),
    () => page.mouse.click(195, 20),
    () => page.keyboard.press('Escape'),
  ];
  for (const leave of waysOut) {
    await open(page, 'bv.AlertPage');
    await expect(card).toBeInViewport({ ratio: 1 });
    await page.waitForTimeout(400); // it has faded in
    await leave();
    await expect(card).toHaveCount(0);
    await expectMenuOnTop(page);
  }
});

test('two taps enlarge a picture, two more bring it back, and the page closes once', async ({ page }) => {
  await open(page, 'bv.FullImagePage');
  const close = page.getByRole('button', { name: 'Close' });
  await expect(close).toBeEnabled();
  await page.mouse.dblclick(195, 400);
  await expect(close).toBeDisabled(); // the enlarged picture has the screen to itself
  await page.waitForTimeout(500); // it has grown
  await page.mouse.dblclick(195, 400);
  await expect(close).toBeEnabled();
  await close.dblclick();
  await expectMenuOnTop(page);
});

test('a toast lies over the page and lets its touches through', async ({ page }) => {
  await open(page, 'bv.PickImagePage');
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Photo library' }).click();
  await (await chooser).setFiles({ name: 'empty.png', mimeType: 'image/png', buffer: Buffer.alloc(0) });

  const toast = page.getByRole('alert');
  await expect(toast).toHaveText('Unable to pick an image');
  // It lies under the toast, and must not wait until that has gone.
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click({ timeout: 1000 });
  await expectMenuOnTop(page);
  await expect(toast).toHaveCount(0);
});
