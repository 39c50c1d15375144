import { openGallery } from '../../e2e/support/gallery.ts';
import type { Page } from '@playwright/test';

import type { Bench } from './bench.mts';
import { atMost, median } from './result.mts';

const ROUNDS = 10;

/** Buttons report a press this long after it, when their own movement is over. */
const PRESS_DELAY_MS = 100;

/** How long a full screen of the kit's components takes to wear another colour scheme. */
export async function measureColourChange({ addresses, withPage }: Bench) {
  const times = await withPage({}, async (page) => {
    await openGallery(page, addresses.corvane);
    await page.getByText('List', { exact: true }).tap();
    await page.waitForTimeout(1500);
    const found: number[] = [];
    for (let round = 0; round < ROUNDS; round++) found.push(await changeTo(page, round % 2 ? 'light' : 'dark'));
    return found;
  });
  return [atMost('Colour scheme changed', { limit: 100, value: median(times), unit: ' ms', digits: 0 })];
}

async function changeTo(page: Page, scheme: string) {
  await page.evaluate(watchColours);
  await page.getByText(scheme, { exact: true }).tap();
  const recolouredAfter = await page.evaluate(() => window.lastRecoloured);
  if (recolouredAfter === 0) throw new Error(`The scheme "${scheme}" changed no colour.`);
  return recolouredAfter - PRESS_DELAY_MS;
}

declare global {
  interface Window {
    /** Milliseconds from the release of the button to the frame after which no colour changes any more. */
    lastRecoloured: Promise<number>;
  }
}

function watchColours() {
  const SETTLED_MS = 700;
  const readColours = () =>
    [...document.querySelectorAll('#root *')]
      .filter((element) => !element.closest('[role=switch]')) // fades, as it should
      .map((element) => {
        const { color, backgroundColor, fill, stroke } = getComputedStyle(element);
        return color + backgroundColor + fill + stroke;
      })
      .join();

  window.lastRecoloured = new Promise((resolve) => {
    const watch = ({ timeStamp: released }: Event) => {
      let colours = readColours();
      let changedAt = released;
      const look = () => {
        const now = performance.now();
        const current = readColours();
        if (current !== colours) changedAt = now;
        colours = current;
        if (now - released < SETTLED_MS) requestAnimationFrame(look);
        else resolve(changedAt - released);
      };
      requestAnimationFrame(look);
    };
    addEventListener('pointerup', watch, { once: true, capture: true });
  });
}
