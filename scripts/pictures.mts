// Takes the README's pictures of the exported app, as a phone shows it: node scripts/pictures.mts [folder of the export]
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Page, chromium } from '@playwright/test';

import { createStorageState } from '../e2e/support/browser-storage.ts';
import { createApp } from '../server/app.ts';
import { connectTestControls } from '../server/testing/client.ts';
import type { StateName } from '../server/testing/states.ts';
import { findChromium } from './chromium.mts';

const root = join(import.meta.dirname, '..');
const SETTLED_MS = 3000;

const app = await createApp({ testing: true, exportedApp: process.argv[2] ?? join(root, 'dist'), tell: () => {} });
const address = await app.listen({ host: '127.0.0.1', port: 0 });
const browser = await chromium.launch({ executablePath: findChromium() });

await takePicture('home', 'reader');
await takePicture('slide', 'reader-mid-story', async (page) => {
  await openStory(page);
  await page.getByRole('button', { name: 'Back' }).click(); // from a poll to a slide with a picture
});
await takePicture('quiz', 'before-quizzes', async (page) => {
  await openStory(page);
  await page.getByLabel('Quiz progress').waitFor();
});

await browser.close();
await app.close();

async function takePicture(name: string, state: StateName, walk?: (page: Page) => Promise<void>) {
  const reader = await connectTestControls(address).startFrom(state);
  const size = { width: 390, height: 844 };
  const context = await browser.newContext({
    viewport: size,
    screen: size,
    deviceScaleFactor: 2,
    colorScheme: 'light',
    storageState: createStorageState(address, reader),
  });
  const page = await context.newPage();
  await page.addInitScript(() => (Math.random = () => 0.3)); // the same question each time
  await page.goto(address);
  await page.getByTestId('bv.RootPage').waitFor();
  await walk?.(page);
  await page.waitForTimeout(SETTLED_MS);

  const devTools = await context.newCDPSession(page);
  const clip = { x: 0, y: 0, ...size, scale: 2 };
  const { data } = await devTools.send('Page.captureScreenshot', { format: 'webp', quality: 70, clip });
  writeFileSync(join(root, `docs/pictures/${name}.webp`), data, 'base64');
  await context.close();
}

async function openStory(page: Page) {
  await page.getByRole('button', { name: 'CHAPTER' }).first().click();
  await page.getByRole('button', { name: 'CONTINUE STORY' }).click();
}
