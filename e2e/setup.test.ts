import type { Page } from '@playwright/test';

import { expectAccessible } from './support/accessibility.ts';
import { leaveWelcome, pageStack, press } from './support/pages.ts';
import { expect, test } from './support/test.ts';

const choose = (page: Page, role: 'radio' | 'checkbox', name: string) => page.getByRole(role, { name }).click();

const expectHeading = (page: Page, name: string) =>
  expect(page.getByRole('heading', { name }).filter({ visible: true })).toHaveCount(1);

test('whoever skips the sign-in is asked a few questions, also after a reload or another start, and then left alone', async ({
  page,
  server,
  startFrom,
}) => {
  test.setTimeout(90_000);
  await startFrom('reader', { as: 'newcomer' });
  await page.goto('/');
  await leaveWelcome(page);
  await press(page, 'Skip');

  const scenes: [heading: string, answer?: () => Promise<unknown>][] = [
    ['Welcome!'],
    ['What’s your main focus here?', () => choose(page, 'radio', 'Discover new ideas')],
    ['What is your age?', () => choose(page, 'radio', '35 - 44')],
    ['What topics are you interested in?', () => choose(page, 'checkbox', '2. Classical Antiquity')],
    ['Great picks!', () => page.reload()],
    ['Interactive & Engaging'],
    ['Fun & Rewarding', () => page.goto('/')],
    ['History time, when?'],
    ['This is just the start'],
    ['How did you hear about us?', () => choose(page, 'radio', 'From a friend')],
  ];
  for (const [heading, answer] of scenes) {
    await expectHeading(page, heading);
    await answer?.();
    await expectHeading(page, heading);
    await expectAccessible(page);
    await press(page, 'CONTINUE');
  }
  await expect(page.getByTestId('bv.RootPageNSI')).toBeVisible();
  await expect(pageStack(page)).toHaveCount(1);
  await page.reload();
  await expect(page.getByText('Cleopatra').first()).toBeVisible();
  await expect(pageStack(page)).toHaveCount(1);
  expect(await page.evaluate(() => Object.keys(localStorage).join())).not.toContain('nsi_progressive_onboarding_step');
  expect((await server.seenRequests()).filter(({ path }) => path.includes('/user/-1'))).toEqual([]);
});

test('whoever signed up on the web site picks a guide and an hour, and is in that guide’s story', async ({
  page,
  server,
  startFrom,
}) => {
  test.setTimeout(60_000);
  const { email } = await startFrom('new-user', { as: 'newcomer' });
  await page.request.post('/v1/user/send_login_code/', { data: { email } });
  const { token } = await server.readMail(email);
  const query = new URLSearchParams({ email, token });
  await server.setServices({ link: { tl: `https://go.corvane.example/install?${query}` } });
  await page.goto('/');

  await expect(page.getByText('Welcome to')).toBeInViewport();
  await expectAccessible(page);
  await press(page, 'CONTINUE');
  await expectHeading(page, 'Historical characters matching');
  await expectAccessible(page);
  await press(page, 'CONTINUE');
  await expectHeading(page, 'The Explorer');
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Marie Curie' }).focus();
  await press(page, 'CHOOSE');
  await expectHeading(page, 'History time, when?');
  await expectAccessible(page);
  await press(page, '8 PM');
  await press(page, 'CONTINUE');

  await expect(page.getByTestId('bv.StoryPage')).toBeVisible();
  await expect(page.getByTestId('bv.StoryPage').getByText('Marie Curie').first()).toBeVisible();
  const authorization: string = await page.evaluate(
    () => `Bearer ${JSON.parse(localStorage.getItem('corvane.tokens:auth_token') ?? '')}`,
  );
  const reply = await page.request.get('/v1/tztoken/browser/preferences/', { headers: { authorization } });
  expect(await reply.json()).toMatchObject({ notifications_time: 20 });
});
