import { press } from './support/pages.ts';
import { expect, test } from './support/test.ts';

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
  await press(page, 'Continue');
  await expect(page).toHaveURL(/auth-page/);
});
