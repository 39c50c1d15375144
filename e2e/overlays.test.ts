import type { Page } from '@playwright/test';

import { openPage } from './support/pages.ts';
import { expect, test } from './support/test.ts';

/** The welcome page lies beneath the main screen: one page closed too many would show. */
async function expectMainScreenOnTop(page: Page) {
  await expect(page).toHaveURL(/root-page-nsi/);
  await page.waitForTimeout(500); // a second step back would come late
  await expect(page).toHaveURL(/root-page-nsi/);
}

test.beforeEach(async ({ page, startFrom }) => {
  await startFrom('new-user', { as: 'newcomer' });
  await openPage(page, 'bv.RootPageNSI');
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
    await openPage(page, 'bv.ConfirmationDrawer');
    await expect(confirm).toBeInViewport({ ratio: 1 });
    await page.waitForTimeout(500); // the sheet has come to rest
    await leave();
    await expect(confirm).toHaveCount(0);
    await expectMainScreenOnTop(page);
  }

  await openPage(page, 'bv.ConfirmationDrawer');
  await page.keyboard.press('Escape'); // the sheet is hardly there yet
  await expectMainScreenOnTop(page);
});

test('a drawer taller than the screen scrolls to its buttons', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await page.reload();
  const description = 'The chapter waits for you. '.repeat(40);
  await openPage(page, 'bv.ConfirmationDrawer', { title: 'Leave?', description });
  const cancel = page.getByRole('button', { name: 'Cancel' });
  await expect(page.getByRole('heading', { name: 'Leave?' })).toBeInViewport({ ratio: 1 });
  await expect(cancel).not.toBeInViewport();
  await page.mouse.move(160, 300);
  await expect(async () => {
    await page.mouse.wheel(0, 2000); // in vain while the sheet still rises
    await expect(cancel).toBeInViewport({ ratio: 1, timeout: 500 });
  }).toPass();
  await cancel.click();
  await expectMainScreenOnTop(page);
});

test('an alert fades out before it goes, once for two taps', async ({ page }) => {
  const card = page.getByRole('dialog');
  const waysOut = [
    () => page.getByRole('button', { name: 'Close' }).dblclick(),
    () => page.mouse.click(195, 20),
    () => page.keyboard.press('Escape'),
  ];
  for (const leave of waysOut) {
    await openPage(page, 'bv.AlertPage');
    await expect(card).toBeInViewport({ ratio: 1 });
    await page.waitForTimeout(400); // it has faded in
    await leave();
    await expect(card).toHaveCount(0);
    await expectMainScreenOnTop(page);
  }
});

test('two taps enlarge a picture, two more bring it back, and the page closes once', async ({ page }) => {
  await openPage(page, 'bv.FullImagePage', { imageUrl: '/favicon.ico' });
  const close = page.getByRole('button', { name: 'Close' });
  await expect(close).toBeEnabled();
  await page.mouse.dblclick(195, 400);
  await expect(close).toBeDisabled(); // the enlarged picture has the screen to itself
  await page.waitForTimeout(500); // it has grown
  await page.mouse.dblclick(195, 400);
  await expect(close).toBeEnabled();
  await close.dblclick();
  await expectMainScreenOnTop(page);
});

test('a toast lies over the page and lets its touches through', async ({ page }) => {
  await openPage(page, 'bv.PickImagePage');
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Photo library' }).click();
  await (await chooser).setFiles({ name: 'empty.png', mimeType: 'image/png', buffer: Buffer.alloc(0) });

  const toast = page.getByRole('alert');
  await expect(toast).toHaveText('Unable to pick an image');
  // It lies under the toast, and must not wait until that has gone.
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click({ timeout: 1000 });
  await expectMainScreenOnTop(page);
  await expect(toast).toHaveCount(0);
});
