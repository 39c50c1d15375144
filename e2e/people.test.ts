import type { Page, Route } from '@playwright/test';

import type { StartedReader } from '../server/testing/client.ts';
import { expectAccessible } from './support/accessibility.ts';
import { openPage, press } from './support/pages.ts';
import { expect, test } from './support/test.ts';

/** Among those who follow the reader. */
async function findInes(page: Page, { id, access_token }: StartedReader): Promise<number> {
  const headers = { Authorization: `Bearer ${access_token}` };
  const { objects } = await (await page.request.get(`/v1/user/${id}/followers/`, { headers })).json();
  return objects.find(({ username }: { username: string }) => username === 'ines').id;
}

const expectInes = (page: Page) => expect(page.getByRole('heading', { name: 'Ines Duarte' })).toBeVisible();

async function choose(page: Page, option: string) {
  await press(page, 'Options');
  await expectAccessible(page);
  await press(page, option);
  await expectAccessible(page);
}

test('the own page shows what was earned, and an unpleasant follower is reported and kept out', async ({
  page,
  server,
  startFrom,
}) => {
  test.setTimeout(90_000);
  const reader = await startFrom('story-finished');
  const ines = await findInes(page, reader);

  await page.goto('/');
  await page.getByRole('tab', { name: 'Profile' }).click();
  await expect(page.getByRole('heading', { name: 'Nora Winter' })).toBeVisible();
  for (const text of ['3chapters done', '1character unlocked', '1story done', '1 of 16 unlocked']) {
    await expect(page.locator('div', { hasText: text }).last()).toBeVisible();
  }
  await expect(page.getByRole('button', { name: 'Cleopatra' }).filter({ visible: true })).toBeVisible();
  await expectAccessible(page);

  await openPage(page, 'bv.UserPage', { userId: ines, fetchUserBy: 'id' });
  await expectInes(page);
  await expectAccessible(page);
  await choose(page, 'Report');
  await press(page, 'Hate speech');
  await expect(page.getByText('Report sent')).toBeVisible();
  await press(page, 'CONTINUE');
  await choose(page, 'Block');
  await press(page, 'Yes, block them');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expectInes(page);

  await openPage(page, 'bv.UserFriendsPage', { userId: reader.id, initialScene: 'followers' });
  await expect(page.getByRole('button', { name: 'Follow Tomasz Lis' })).toBeVisible();
  await expect(page.getByRole('button', { name: /Ines Duarte/ })).toHaveCount(0);
  await press(page, 'Back');

  await page.reload();
  await expectInes(page);
  await choose(page, 'Unblock');
  await press(page, 'Yes, unblock them');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await press(page, 'Options');
  await expect(page.getByRole('button', { name: 'Block', exact: true })).toBeVisible();

  const reports = (await server.seenRequests()).filter(({ path }) => path.includes('/report/'));
  expect(reports).toMatchObject([{ path: `/v1/user/report/${ines}/`, status: 200, body: { reason: 'Hate speech' } }]);
});

/** What becomes of the answer to a report or a block, and what the menu then offers. */
const MISHAPS: [string, (route: Route, isDrawerGone: Promise<void>) => Promise<void>, 'Block' | 'Unblock'][] = [
  ['refused', (route) => route.fulfill({ status: 503 }), 'Block'],
  ['cut off', (route) => route.abort(), 'Block'],
  ['lost on its way back', (route) => route.fetch().then(() => route.abort()), 'Unblock'],
  ['late', (route, isDrawerGone) => isDrawerGone.then(() => route.continue()), 'Unblock'],
];

for (const [mishap, answer, offered] of MISHAPS) {
  test(`the page stays and tells the truth when an answer is ${mishap}`, async ({ page, startFrom }) => {
    const ines = await findInes(page, await startFrom('reader'));
    await openPage(page, 'bv.UserPage', { userId: ines, fetchUserBy: 'id' });
    await expectInes(page);

    for (const [option, confirm, failure] of [
      ['Report', 'Hate speech', /^Your report failed/],
      ['Block', 'Yes, block them', 'Something went wrong!'],
    ] as const) {
      let tellDrawerGone = () => {};
      const isDrawerGone = new Promise<void>((resolve) => (tellDrawerGone = resolve));
      await page.route(`**/user/${option.toLowerCase()}/*/`, (route) => answer(route, isDrawerGone));
      await choose(page, option);
      await press(page, confirm);
      if (mishap !== 'late') await expect(page.getByText(failure)).toBeVisible();
      await page.keyboard.press('Escape');
      await expect(page.getByRole('dialog')).toHaveCount(0);
      tellDrawerGone();
    }
    await expect(async () => {
      await press(page, 'Options');
      const last = await page.getByRole('button', { name: /^(Block|Unblock)$/ }).textContent();
      await page.keyboard.press('Escape');
      await expect(page.getByRole('dialog')).toHaveCount(0);
      expect(last).toBe(offered);
    }).toPass();
    await expectInes(page);
  });
}
