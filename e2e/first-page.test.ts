import { expect, test } from './support/test.ts';

test('the app opens', async ({ page, startFrom }) => {
  await startFrom('new-user');
  const faults: string[] = [];
  page.on('pageerror', (error) => faults.push(String(error)));
  await page.goto('/');
  await expect(page.locator('#root > *').first()).toBeAttached();
  expect(faults).toEqual([]);
});
