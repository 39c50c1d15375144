import type { Page } from '@playwright/test';

import { PAGE_NAMES } from '../src/foundation/page-names.ts';
import { pageNameToPath } from '../src/navigation/page-name-to-path.ts';
import { press } from './support/pages.ts';
import { expect, test } from './support/test.ts';

// What readers get, where the staff's tools are locked away.
test.use({ exportedApp: 'dist/release' });

const STAFF_PAGES = PAGE_NAMES.filter((name) =>
  /^bv\.(DeveloperMenu|(Alert|Drawer|Screen)Template|TestChapterFinish)/.test(name),
);
const TABS = 5;

const expectMainScreen = (page: Page) => expect(page.getByTestId('bv.RootPage')).toBeVisible();

test("an ordinary reader gets to none of the staff's pages", async ({ context, startFrom }) => {
  test.setTimeout(120_000);
  await startFrom('reader');
  expect(STAFF_PAGES).toHaveLength(35);
  const waiting = [...STAFF_PAGES];
  const openNext = async (page: Page): Promise<void> => {
    const name = waiting.pop();
    if (!name) return undefined;
    await page.goto(pageNameToPath(name));
    await expectMainScreen(page);
    await expect(page.getByTestId(name)).toHaveCount(0);
    return openNext(page);
  };
  await Promise.all(Array.from({ length: TABS }, async () => openNext(await context.newPage())));

  const page = await context.newPage();
  await page.goto('/settings-page');
  await expect(page.getByRole('button', { name: 'Preferences' })).toBeVisible();
  await expect(page.getByText('Developer')).toHaveCount(0);
});

test('somebody of the staff changes the server, and takes the tools along when signing out', async ({
  page,
  startFrom,
}) => {
  const requests: string[] = [];
  page.on('request', (request) => requests.push(new URL(request.url()).pathname));
  await startFrom('staff');
  await page.goto('/settings-page');
  await press(page, 'Developer menu');
  await press(page, /Environment API/);
  await press(page, /Change to Production_2/);
  await press(page, 'OK');
  await expect(page.getByText('Mocked Value = staging2')).toBeVisible();

  requests.length = 0;
  await page.reload();
  await expect(page.getByTestId('bv.DeveloperMenuEnvironmentApiPage')).toBeVisible();
  await expect.poll(() => requests.filter((path) => path.startsWith('/api/v2/'))).not.toEqual([]);
  expect(requests.filter((path) => path.startsWith('/v1/'))).toEqual([]);

  await page.goto('/settings-page');
  await press(page, 'Sign out');
  await expect(page.getByTestId('bv.WelcomePage')).toBeVisible();
  for (const step of [() => page.goBack(), () => page.goForward(), () => page.goto('/developer-menu-page')]) {
    await step();
    await expect(page.getByTestId(/^bv\.(Welcome|Root)/)).toBeVisible();
    await expect(page.getByTestId(/^bv\.DeveloperMenu/)).toHaveCount(0);
  }
});
