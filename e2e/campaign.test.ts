import type { Page } from '@playwright/test';

import { expectAccessible } from './support/accessibility.ts';
import { openPage, press } from './support/pages.ts';
import { expect, type Server, test } from './support/test.ts';

const startCampaign = (server: Server) => server.setServices({ 'remote-config': { operation_kivo_enabled: true } });

/** The address that a press opens beside the app. */
async function followLink(page: Page, button: string) {
  await page.context().route('https://links.*/**', (route) => route.fulfill({ body: 'The store' }));
  const opened = page.waitForEvent('popup');
  await press(page, button);
  const link = await opened;
  const address = link.url();
  await link.close();
  return address;
}

test('whoever installs the app from a sister app’s campaign is greeted by its programme', async ({
  page,
  server,
  startFrom,
}) => {
  await startFrom('reader', { as: 'newcomer' });
  const tl = 'https://links.corvane.example/install?source-app=brenvik&location=meldra-email';
  await server.setServices({ link: { tl, created: Math.floor(Date.now() / 1000) } });
  await page.goto('/');
  await expect(page.getByRole('img', { name: 'One myth, three lenses' })).toBeVisible();
  await expectAccessible(page);
  await press(page, 'Continue');
  await expect(page).toHaveURL(/auth-page/);
});

test('the campaign’s banner leads to the programme, past a trailer that never starts, and on to its story', async ({
  page,
  server,
  startFrom,
}) => {
  await startFrom('reader');
  await startCampaign(server);
  await page.route('**/solvexa/trailer.mp4', () => {}); // no answer, ever
  await page.goto('/');
  await press(page, /One myth/);
  await page.getByRole('dialog', { name: 'Trailer' }).getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expectAccessible(page);

  const address = await followLink(page, 'Get Brenvik');
  expect(address).toBe('https://links.brenvik.example/install?source-app=corvane&location=meldra-discovery-page');
  await press(page, /Chapters.*Jason/);
  await expect(page.getByRole('button', { name: 'START STORY' })).toBeVisible();
});

test('after a chapter, a sister app’s book is recommended, and then the story goes on', async ({
  page,
  server,
  startFrom,
}) => {
  await startFrom('reader');
  await startCampaign(server);
  const finishChapter = async () => {
    await openPage(page, 'bv.StoryPage', { storyId: 142, chapterId: 1421, scene: 'continue-next-chapter' });
    await expect(page.getByRole('heading', { name: 'Argonautica' })).toBeVisible();
  };
  await finishChapter();
  await expectAccessible(page);
  await press(page, 'Close');
  await press(page, 'Go home');
  await press(page, 'Close');
  await expect(page.getByTestId('bv.StoryPage')).toHaveCount(0);

  await finishChapter();
  const address = await followLink(page, 'View in Brenvik');
  expect(address).toBe('https://links.brenvik.example/install?source-app=corvane&location=meldra-mid-content');
  await press(page, 'CONTINUE');
  await expect(page.getByText('The Broken Oar').filter({ visible: true }).last()).toBeVisible();
});
