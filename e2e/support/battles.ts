import type { Page } from '@playwright/test';

import { press } from './pages.ts';
import { expect } from './test.ts';

/** A match starts with the clock; an introduction of four seconds comes before it. */
export const MATCH = { timeout: 15_000 };

export async function readRules(page: Page) {
  await expect(page.getByRole('heading', { name: 'Boss Battle' })).toBeInViewport(MATCH);
  for (const [text, button] of [
    ['There are 10 questions', 'Continue'],
    ['Answer fast', 'Continue'],
    ['Good luck!', 'Start Battle'],
  ]) {
    await expect(page.getByText(text)).toBeVisible();
    await press(page, button);
  }
  await expect(page.getByRole('heading', { name: 'Boss Battle' })).toHaveCount(0);
}
