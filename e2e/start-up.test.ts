import type { Page } from '@playwright/test';

import { leaveWelcome, openPages, press } from './support/placeholders.ts';
import { expect, test } from './support/test.ts';

const SIGN_IN_LINK = { tl: 'https://go.corvane.example/install?email=ada%40rome.example&token=s3cret99' };

const expectOnlyPage = async (page: Page, pageName: string) => {
  await expect(page.getByTestId(pageName)).toBeVisible();
  await expect(openPages(page)).toHaveCount(1);
};

async function expectOnlyUpdate(page: Page) {
  await expect(page.getByText(/updating Corvane|Update ready/)).toBeVisible();
  await expect(openPages(page)).toHaveCount(0);
}

test.beforeEach(({ server }) => server.startFrom('reader'));

test('the first page is the welcome, then the main screen: without an account, or with one', async ({
  page,
  server,
}) => {
  await page.goto('/');
  await expectOnlyPage(page, 'bv.WelcomePage');

  await leaveWelcome(page);
  await press(page, 'Go on without an account');
  await expectOnlyPage(page, 'bv.RootPageNSI');
  await page.goto('/');
  await expectOnlyPage(page, 'bv.RootPageNSI');

  await page.goto('/auth-page');
  await press(page, 'Sign in as the sample reader');
  await expectOnlyPage(page, 'bv.RootPage');
  await page.waitForLoadState('networkidle');
  const countProfileLoads = async () =>
    (await server.seenRequests()).filter(({ path }) => path.startsWith('/v1/current')).length;
  const before = await countProfileLoads();
  await page.goto('/');
  await expectOnlyPage(page, 'bv.RootPage');
  await page.waitForLoadState('networkidle');
  expect(await countProfileLoads()).toBe(before + 1);
});

test('a link that waits for the fresh installation opens the sign-in, once, and shows no token', async ({
  page,
  server,
}) => {
  await server.setServices({ link: SIGN_IN_LINK });
  const addresses: string[] = [];
  page.on('framenavigated', (frame) => addresses.push(frame.url()));
  await page.goto('/');
  await expectOnlyPage(page, 'bv.OtpAuthLoadingPage');
  await expect(page.getByText('Opened with email, token, linkType')).toBeVisible();
  expect(addresses.join()).not.toContain('s3cret99');

  await page.goto('/');
  await expectOnlyPage(page, 'bv.WelcomePage');
});

test('the app starts although the link service is silent', async ({ page }) => {
  await page.route('**/.well-known/dla?*', () => {});
  await page.goto('/');
  await page.waitForTimeout(4000);
  await expect(openPages(page)).toHaveCount(0);
  await expectOnlyPage(page, 'bv.WelcomePage');
});

test('an update that is found comes before the first page, or takes its place', async ({ page, server }) => {
  await server.setServices({ update: { is_available: true } });
  await page.goto('/');
  await expectOnlyUpdate(page);

  await server.disturb({ path: '/services/update', delay: 4000, times: 2 });
  await page.goto('/');
  await expectOnlyPage(page, 'bv.WelcomePage');
  await expectOnlyUpdate(page);
});

test('an unknown address, broken props and a damaged store lead to a working page', async ({ page }) => {
  const faults: string[] = [];
  page.on('pageerror', (error) => faults.push(String(error)));
  await page.goto('/no-such-page');
  await expect(page.getByText('Page could not be found')).toBeVisible();
  await page.goto('/settings-page?props=%7Bbroken');
  await expectOnlyPage(page, 'bv.SettingsPage');

  await page.evaluate(() => Object.keys(localStorage).forEach((key) => localStorage.setItem(key, '{"damaged')));
  await page.goto('/');
  await expectOnlyPage(page, 'bv.WelcomePage');
  expect(faults).toEqual([]);
});
