import type { Page } from '@playwright/test';

import { leaveWelcome, openPage, press } from './support/pages.ts';
import { type Server, expect, test } from './support/test.ts';

/** The app starts here only with an account. */
const expectSignedIn = (page: Page) => expect(page.getByTestId('bv.RootPage')).toBeVisible();
const expectSignedOut = (page: Page) => expect(page.getByTestId('bv.WelcomePage')).toBeVisible();

const countAnswers = async (server: Server, wantedPath: string) =>
  (await server.seenRequests()).filter(({ path, status }) => path === wantedPath && status === 200).length;

test('a reader signs in, comes back, and signs out for good', async ({ page, startFrom }) => {
  await startFrom('reader', { as: 'newcomer' });
  await page.goto('/');
  await leaveWelcome(page);
  await press(page, 'Continue with Google');
  await press(page, 'Sample reader');
  await expectSignedIn(page);
  await page.goto('/');
  await expectSignedIn(page);

  await openPage(page, 'bv.SettingsPage');
  await press(page, 'Sign out');
  await expectSignedOut(page);
  await page.goto('/');
  await expectSignedOut(page);
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('auth_token');
});

test('a token that has run out is renewed once, without anyone noticing', async ({ page, server, startFrom }) => {
  await startFrom('reader');
  await page.goto('/');
  await expectSignedIn(page);
  await expect.poll(() => countAnswers(server, '/v1/current/')).toBe(1);
  await page.goto('about:blank'); // a late request of this page would have the token renewed as well
  await server.setTime(new Date(Date.now() + 2 * 3_600_000).toISOString());
  await page.goto('/');
  await expect.poll(() => countAnswers(server, '/v1/current/')).toBeGreaterThan(1);
  await expectSignedIn(page);
  expect(await countAnswers(server, '/o/token')).toBe(1);
});

test('a refused renewal leads to the welcome page', async ({ page, server, startFrom }) => {
  await startFrom('reader');
  await page.goto('/');
  await expectSignedIn(page);
  await server.disturb({ path: '/v1/', status: 401, times: 20 });
  await server.disturb({ path: '/o/token', status: 400, times: 20 });
  await page.goto('/');
  await expectSignedOut(page);
});

test('a lost connection signs nobody out', async ({ page, server, startFrom }) => {
  await startFrom('reader');
  await page.goto('/');
  await expectSignedIn(page);
  await server.disturb({ path: '/v1/current/', status: 401 });
  await server.disturb({ path: '/o/token', cut: 'request', times: 3 });
  await page.goto('/');
  await page.waitForLoadState('networkidle');
  await page.goto('/');
  await expectSignedIn(page);
});

test('a store of an older version is taken over: signed in, settings kept, the rest fetched anew', async ({
  page,
  server,
  startFrom,
}) => {
  const { access_token, refresh_token } = await startFrom('reader', { as: 'newcomer' });
  await page.route('**/old-store', (route) => route.fulfill({ contentType: 'text/html', body: '' }));
  await page.goto('/old-store');
  await page.evaluate(
    async (tokens) => {
      for (const [key, token] of Object.entries(tokens)) {
        localStorage.setItem(`corvane.default:${key}`, JSON.stringify(token));
      }
      const opening = indexedDB.open('corvane.brenvik');
      opening.onupgradeneeded = () => opening.result.createObjectStore('files');
      await new Promise((resolve) => (opening.onsuccess = resolve));
      const transaction = opening.result.transaction('files', 'readwrite');
      const files = {
        _persist: { version: 617, rehydrated: true },
        profile: { loggedIn: true, notificationsOn: true, currentUser: { id: 1, email: 'old@corvane.example' } },
        view: { soundsVolume: 0.9 },
      };
      for (const [name, value] of Object.entries(files)) {
        transaction.objectStore('files').put(JSON.stringify(value), name);
      }
      await new Promise((resolve) => (transaction.oncomplete = resolve));
      opening.result.close();
    },
    { auth_token: access_token, refresh_auth_token: refresh_token },
  );

  await page.goto('/');
  await expectSignedIn(page);
  await expect.poll(() => countAnswers(server, '/v1/current/')).toBe(1);
  const settings = await page.evaluate(() => localStorage.getItem('corvane.named-contexts:view-object'));
  expect(settings).toContain('soundsVolume\\":0.9');
});
