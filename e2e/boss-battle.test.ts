import type { PathReply } from '@corvane/contract/path';
import type { Page } from '@playwright/test';

import { transformPathApiResponse } from '../src/features/path/data/path-page-data.ts';
import { expectAccessible } from './support/accessibility.ts';
import { MATCH, readRules } from './support/battles.ts';
import { openPage, press } from './support/pages.ts';
import { expect, type Server, test } from './support/test.ts';

const CLEOPATRA = 14;
const PATH = 701;

const readResults = async (server: Server) =>
  (await server.seenRequests()).filter(({ path }) => path.includes('/boss_battle/result')).map(({ body }) => body);

test('a reader reads the rules, loses to the hero, tries again and wins her', async ({ page, server, startFrom }) => {
  test.setTimeout(90_000);
  await page.setViewportSize({ width: 320, height: 568 });
  await startFrom('before-battle');
  await openPage(page, 'bv.StoryPage', { storyId: CLEOPATRA });
  await press(page, 'Start Battle');
  await readRules(page);

  await expect(page.getByRole('img', { name: 'You 0, Cleopatra 0' })).toBeVisible();
  await expectAccessible(page);
  await press(page, 'Skip and lose');
  await press(page, 'Retry battle');
  await winAndClaim(page);
  await expect(page.getByTestId('bv.StoryPage')).toHaveCount(0);

  expect(await readResults(server)).toEqual([{ has_won: true }]);
  await page.goto('/');
  await openPage(page, 'bv.StoryPage', { storyId: CLEOPATRA });
  await expect(page.getByRole('button', { name: 'START STORY' })).toBeVisible();
});

test('the crown of a path leads back to the path', async ({ page, server, startFrom }) => {
  test.setTimeout(90_000);
  const { access_token } = await startFrom('path-before-last-crown');
  const headers = { Authorization: `Bearer ${access_token}` };
  const reply = await fetch(`${server.address}/v1/path/${PATH}/?expanded=true`, { headers });
  const path = transformPathApiResponse(((await reply.json()) as PathReply).path);
  const storyId = path.stories.at(-1)?.id ?? 0;
  await openPage(page, 'bv.PathNodePage', { nodeType: 'crown', storyId, path });
  await readRules(page);
  await winAndClaim(page);
  await expect(page.getByTestId('bv.PathNodePage')).toHaveCount(0);
  expect(await readResults(server)).toEqual([{ has_won: true, path_id: PATH }]);
});

test('a story without a main character is won without anybody to unlock', async ({ page, server, startFrom }) => {
  test.setTimeout(60_000);
  await startFrom('battle-without-hero');
  await openPage(page, 'bv.StoryPage', { storyId: CLEOPATRA });
  await press(page, 'Start Battle');
  await readRules(page);
  await press(page, 'Skip and win');
  await press(page, 'Continue');
  await expect(page.getByTestId('bv.StoryPage')).toHaveCount(0);
  expect(await readResults(server)).toEqual([{ has_won: true }]);
});

test('a match can be left while the server doesn’t answer', async ({ page, server, startFrom }) => {
  test.setTimeout(60_000);
  await startFrom('before-battle');
  await openPage(page, 'bv.StoryPage', { storyId: CLEOPATRA });
  await press(page, 'Start Battle');
  await readRules(page);
  await server.disturb({ path: '/boss_battle/result', delay: 20_000 });
  await press(page, 'Battle menu');
  await press(page, 'Exit');
  await expect(page.getByRole('button', { name: 'Start Battle' })).toBeVisible({ timeout: 4000 });
});

async function winAndClaim(page: Page) {
  await expect(page.getByRole('button', { name: 'Skip and win' })).toBeVisible(MATCH);
  await press(page, 'Skip and win');
  await press(page, 'Continue');
  await press(page, 'CLAIM');
  await press(page, 'MAKE CORVANE');
}
