/*
 * Wins battles over and over in one page and compares the memory before and after, to find what a
 * finished battle leaves behind. Two battles warm up the engine before the first reading, and five
 * more lie between the readings. Each battle is played through the page's own buttons.
 */
import type { Page } from '@playwright/test';

import { type Bench, press, readMemory } from './bench.mts';
import { atMost } from './result.mts';

const BATTLES = 5;

/** What remains in memory of battles on topics that were won and left. */
export async function measureBattleMemory({ addresses, controls, withPage }: Bench) {
  const reader = await controls.startFrom('short-battles');
  return withPage({ reader }, async (page) => {
    await page.goto(addresses.corvane);
    await page.getByRole('tab', { name: 'Battle' }).tap();
    for (let count = 0; count < 2; count++) await winBattle(page); // the engine still compiles what runs twice
    const before = await readMemory(page);
    for (let count = 0; count < BATTLES; count++) await winBattle(page);
    // The growth is in per cent of the first reading: from 50 to 54 it is 8, within the limit of
    // 10.
    const growth = ((await readMemory(page)) / before - 1) * 100;
    return [atMost(`Memory after ${BATTLES} more battles`, { limit: 10, value: growth, unit: ' % more' })];
  });
}

async function winBattle(page: Page) {
  await press(page, /^Ancient Rome/);
  const battle = page.getByTestId('bv.MultiplayerBattlePage');
  await battle.waitFor();
  // Out of reach while the rules are open.
  const skip = page.getByRole('button', { name: 'Skip and win' }).and(page.locator(':not([inert] *)'));
  const rules = page.getByRole('button', { name: /^(continue|start battle)$/i });
  // Waits until either button shows, then counts the rules' buttons. Each pass taps one page of
  // rules away, and a count of 0 means that the skip button is in reach.
  while (
    await skip
      .or(rules)
      .first()
      .waitFor()
      .then(() => rules.count())
  ) {
    await rules.last().tap();
    await page.waitForTimeout(1000);
  }
  await skip.tap();
  await press(page, 'Close');
  // The page must be gone before the next battle or reading, or it would still be counted in
  // memory.
  await battle.waitFor({ state: 'detached' });
}
