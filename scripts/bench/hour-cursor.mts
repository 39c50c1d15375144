import type { Page } from '@playwright/test';

import { type Bench, slowDown } from './bench.mts';
import { getDroppedShare, measureDroppedFrames, SLOWDOWN } from './scrolling.mts';

/** From one end of the bar to the other and back, for eight seconds. */
const SWEEPS = 4;
const SWEEP_MS = 2000;

/** The cursor takes the sun, the clouds and the page's colour along. */
export async function measureHourCursor({ addresses, controls, withPage }: Bench) {
  const reader = await controls.startFrom('reader');
  return measureDroppedFrames('Hour cursor, dragged', () =>
    withPage({ reader }, async (page) => {
      await page.goto(addresses.corvane);
      await page.getByRole('button', { name: 'Search stories' }).tap({ trial: true });
      await page.evaluate(() =>
        window.openPageInTest('bv.SetupMascotNSIPage', { initialScene: 'notification-time-question-mascot' }),
      );
      return dragCursor(page);
    }),
  );
}

async function dragCursor(page: Page) {
  const cursor = page.getByRole('slider');
  await cursor.waitFor();
  await page.waitForTimeout(2000); // what a screen does after it has appeared
  await slowDown(page, SLOWDOWN);
  const place = await cursor.boundingBox();
  const width = page.viewportSize()?.width;
  if (!place || !width) throw new Error('The cursor is nowhere.');
  const y = place.y + place.height / 2;
  await page.mouse.move(place.x + place.width / 2, y);
  await page.mouse.down();

  await page.evaluate(countFrames);
  const start = Date.now();
  for (let sweeps = 0; sweeps < SWEEPS; sweeps = (Date.now() - start) / SWEEP_MS) {
    const share = sweeps % 2 < 1 ? sweeps % 1 : 1 - (sweeps % 1);
    await page.mouse.move(share * width, y);
  }
  const times = await page.evaluate(() => window.frameTimes);
  await page.mouse.up();
  await page.locator('[role=slider][aria-valuetext="6 AM"]').waitFor(); // it has followed
  return getDroppedShare(times);
}

/** Runs in the page. */
function countFrames() {
  window.frameTimes = [];
  const count = (time: number) => {
    window.frameTimes.push(time);
    requestAnimationFrame(count);
  };
  requestAnimationFrame(count);
}
