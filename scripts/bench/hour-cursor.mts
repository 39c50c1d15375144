import type { Page } from '@playwright/test';

import type { Bench } from './bench.mts';
import { dragToAndFro } from './dragging.mts';
import { measureDroppedFrames } from './scrolling.mts';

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
  const place = await cursor.boundingBox();
  const width = page.viewportSize()?.width;
  if (!place || !width) throw new Error('The cursor is nowhere.');
  const y = place.y + place.height / 2;
  const hold = { x: place.x + place.width / 2, y };
  const dropped = await dragToAndFro(page, { hold, from: { x: 0, y }, to: { x: width, y } });
  await page.mouse.up();
  await page.locator('[role=slider][aria-valuetext="6 AM"]').waitFor(); // it has followed
  return dropped;
}
