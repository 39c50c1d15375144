import type { Bench } from './bench.mts';
import { dragToAndFro } from './dragging.mts';
import { measureDroppedFrames } from './scrolling.mts';

const ENTRANCE_MS = 3000;
/** From the stamp until the box has come closer. */
const STAMP_MS = 3000;

/** The ballot follows the finger, before the candidates and the box. It isn't let go, so that nobody votes. */
export async function measureBallot({ addresses, controls, withPage }: Bench) {
  const reader = await controls.startFrom('reader');
  return measureDroppedFrames('Ballot, dragged', () =>
    withPage({ reader }, async (page) => {
      await page.goto(addresses.corvane);
      await page.getByRole('button', { name: 'Search stories' }).tap({ trial: true });
      await page.evaluate(() => window.openPageInTest('bv.VoteNextStoryPage', { voteId: 601 }));
      const name = page.getByRole('radio').first();
      await name.waitFor();
      await page.waitForTimeout(ENTRANCE_MS);
      await name.tap();
      await page.waitForTimeout(STAMP_MS);

      const findTop = async () => (await name.boundingBox())?.y ?? 0;
      const top = await findTop();
      const pointAt = (way: number) => ({ x: 100, y: top + 20 + way });
      const dropped = await dragToAndFro(page, { hold: pointAt(0), from: pointAt(5), to: pointAt(115) });
      await page.mouse.move(100, top + 120);
      await page.waitForTimeout(500);
      if ((await findTop()) < top + 90) throw new Error('The ballot did not follow.');
      return dropped;
    }),
  );
}
