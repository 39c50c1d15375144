import type { Page } from '@playwright/test';

import { expectAccessible } from './support/accessibility.ts';
import { press } from './support/pages.ts';
import { expect, test } from './support/test.ts';

async function openTile(page: Page, text: string) {
  const tile = page.getByText(text).filter({ visible: true }).first();
  await page.mouse.move(195, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 300);
    await expect(tile).toBeInViewport({ timeout: 300 });
  }).toPass();
  await tile.click();
}

const entry = (page: Page, index: number) => page.getByRole('radio').nth(index);
const nameOf = async (page: Page, index: number) =>
  (await entry(page, index).locator('[dir=auto]').first().textContent()) ?? '';

/** The ballot is on its place, and a stamp is taken again. */
const rest = (page: Page) => page.waitForTimeout(1200);

const castByTap = (page: Page) => press(page, 'SUBMIT VOTE');

async function castByDrag(page: Page) {
  const place = await entry(page, 2).boundingBox(); // of another name, whose tap this is not
  if (!place) throw new Error('The ballot is nowhere.');
  const [x, y] = [place.x + 60, place.y + 20];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x, y + 100, { steps: 20 });
  await page.mouse.up();
}

for (const [way, cast] of [
  ['a tap on the box', castByTap],
  ['a drag', castByDrag],
] as const) {
  test(`a reader votes with ${way}, and sees how the vote stands`, async ({ page, server, startFrom }) => {
    test.slow(); // it is a ceremony
    const reader = await startFrom('reader');
    await page.goto('/');
    await openTile(page, 'Vote your favorite');
    await expect(entry(page, 2)).toBeInViewport({ ratio: 1 });
    await rest(page);
    const [first, second] = [await nameOf(page, 0), await nameOf(page, 1)];
    await expectAccessible(page);

    const isToldOf = async (index: number) => {
      const [, period] = (await entry(page, index).innerText()).split('\n');
      await expect(page.getByText(period, { exact: true })).toHaveCount(2); // on the ballot, and in the sheet
    };
    await press(page, 'Who are they?');
    await isToldOf(0);
    await press(page, 'Next candidate');
    await isToldOf(1);
    await expectAccessible(page);
    await press(page, 'Close');
    await expect(page.getByText('Who are they?')).toBeHidden();

    await entry(page, 0).click();
    await expect(entry(page, 0)).toBeChecked();
    await rest(page);
    await entry(page, 1).click();
    await expect(page.getByRole('radio', { checked: true })).toHaveText(new RegExp(second));
    await rest(page);
    await cast(page);

    const curtains = page.getByTestId('bv.VoteNextStoryPage').locator('canvas');
    await expect(curtains).toBeVisible();
    await expect(page.getByText(/Your vote has been counted/)).toBeVisible();
    await expect(curtains).toHaveCount(0);
    const ownRow = page.getByRole('listitem').filter({ has: page.getByRole('img', { name: 'your choice' }) });
    await expect(ownRow).toContainText(second);
    await expect(ownRow).not.toContainText(first);
    await expectAccessible(page);

    await press(page, 'Back');
    await openTile(page, 'Vote your favorite');
    await expect(ownRow).toContainText(second);
    await expect(curtains).toHaveCount(0);

    const votes = (await server.seenRequests()).filter(({ method, path }) => method === 'POST' && /vote/.test(path));
    expect(votes).toHaveLength(1);
    const reply = await page.request.get(`${server.address}/v1/upcoming_story_vote/601/`, {
      headers: { Authorization: `Bearer ${reader.access_token}` },
    });
    const { upcoming_story_vote, my_vote } = await reply.json();
    const chosen = upcoming_story_vote.choices.find(
      ({ id }: { id: number }) => id === my_vote.upcoming_story_vote_choice_id,
    );
    expect(chosen.upcoming_story.main_character.name).toBe(second);
  });
}

test('the winner is the one whom the home feed names', async ({ page, startFrom }) => {
  await startFrom('reader');
  await page.goto('/');
  await openTile(page, 'Ada wins');
  await expect(page.getByRole('img', { name: 'Ada Lovelace' })).toBeVisible();
  await expectAccessible(page);
  await press(page, 'Notify me');
  await expect(page.getByText('You will be notified when the story is available')).toBeVisible();
  await expect(page.getByTestId('bv.VoteNextStoryWinnerPage')).toHaveCount(0);
  await expect(page.getByTestId('bv.RootPage')).toBeVisible();
});
