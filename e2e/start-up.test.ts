import type { Page } from '@playwright/test';

import { pageStack } from './support/pages.ts';
import { expect, test } from './support/test.ts';

const SIGN_IN_LINK = { tl: 'https://go.corvane.example/install?email=ada%40rome.example&token=s3cret99' };

const expectOnlyPage = async (page: Page, pageName: string) => {
  await expect(page.getByTestId(pageName)).toBeVisible();
  await expect(pageStack(page)).toHaveCount(1);
};

async function expectOnlyUpdate(page: Page) {
  await expect(page.getByText(/updating Corvane|Update ready/)).toBeVisible();
  await expect(pageStack(page)).toHaveCount(0);
}

test.beforeEach(({ startFrom }) => startFrom('reader', { as: 'newcomer' }));

for (const [visitor, firstPage] of [
  ['newcomer', 'bv.WelcomePage'],
  ['guest', 'bv.RootPageNSI'],
  ['reader', 'bv.RootPage'],
] as const) {
  test(`the app of a ${visitor} starts on ${firstPage}, and loads only a reader’s profile, once`, async ({
    page,
    server,
    startFrom,
  }) => {
    await startFrom('reader', { as: visitor });
    await page.goto('/');
    await expectOnlyPage(page, firstPage);
    await page.waitForLoadState('networkidle');
    const profileLoads = (await server.seenRequests()).filter(({ path }) => path.startsWith('/v1/current'));
    expect(profileLoads).toHaveLength(visitor === 'reader' ? 1 : 0);
  });
}

test('a link that waits for the fresh installation opens the sign-in, once, and shows no token', async ({
  page,
  server,
}) => {
  await server.setServices({ link: SIGN_IN_LINK });
  const addresses: string[] = [];
  page.on('framenavigated', (frame) => addresses.push(frame.url()));
  await page.goto('/');
  await expect(page).toHaveURL(/\/otp-auth-loading-page/);
  expect(addresses.join()).not.toContain('s3cret99');

  await page.goto('/');
  await expectOnlyPage(page, 'bv.WelcomePage');
});

test('the app starts although the link service is silent', async ({ page }) => {
  await page.route('**/.well-known/dla?*', () => {});
  await page.goto('/');
  await page.waitForTimeout(4000);
  await expect(pageStack(page)).toHaveCount(0);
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
  await page.goto('/root-page-nsi?props=%7Bbroken');
  await expectOnlyPage(page, 'bv.RootPageNSI');

  await page.evaluate(() => Object.keys(localStorage).forEach((key) => localStorage.setItem(key, '{"damaged')));
  await page.goto('/');
  await expectOnlyPage(page, 'bv.WelcomePage');
  expect(faults).toEqual([]);
});
