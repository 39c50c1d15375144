import type { Page } from '@playwright/test';

import { expectAccessible } from './support/accessibility.ts';
import { openPage, press } from './support/pages.ts';
import { expect, test } from './support/test.ts';

const getSwitch = (page: Page, name: string) => page.getByRole('switch', { name });

test('what somebody is notified of, and when, is as the server holds it', async ({
  page,
  context,
  server,
  startFrom,
}) => {
  await startFrom('reader');
  await openPage(page, 'bv.NotificationsConfigPage');
  const daily = getSwitch(page, 'Content Recommendations');
  const streak = getSwitch(page, 'Streak & Learning Habit');
  const readSaved = async () =>
    (await server.seenRequests())
      .filter(({ method, path, status }) => method === 'PATCH' && status === 200 && /tztoken|user/.test(path))
      .map(({ body }) => body);
  await expectAccessible(page);

  await daily.click();
  await expect(daily).not.toBeChecked(); // the browser refuses
  await context.grantPermissions(['notifications']);
  await daily.click();
  await expect(daily).toBeChecked();
  await expect.poll(readSaved).toContainEqual({ notifications_on: true });

  const hour = page.getByRole('button', { name: 'You get new content at' });
  await hour.click();
  const wheel = page.getByRole('slider', { name: 'Hour of the day' });
  await expect(wheel).toHaveAttribute('aria-valuetext', /^9\sAM$/);
  await wheel.hover();
  await page.mouse.wheel(0, 5 * 56);
  await expect(wheel).toHaveAttribute('aria-valuetext', /^2\sPM$/);
  await expectAccessible(page);
  await wheel.press('ArrowUp');
  await press(page, 'Confirm');
  await expect(hour).toHaveText(/^3\sPM$/);
  await expect.poll(readSaved).toContainEqual({ daily_notification_time: 15 });

  await server.disturb({ method: 'PATCH', path: '/tztoken/', cut: 'request', times: 9 }); // a browser tries again by itself
  await streak.click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await expect(streak).not.toBeChecked();

  await page.reload();
  await expect(daily).toBeChecked();
  await expect(streak).not.toBeChecked();
  await expect(hour).toHaveText(/^3\sPM$/);
});

test('a notification leads to its page, and can be removed by its menu or a swipe', async ({
  page,
  server,
  startFrom,
}) => {
  test.slow();
  await startFrom('notifications');
  await server.disturb({ path: '/notification/user', status: 503 });
  await openPage(page, 'bv.NotificationsPage');
  await press(page, 'Try again');
  const getRow = (name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true });
  const expectPage = (path: string) => expect(page).toHaveURL((url) => url.pathname === path);

  await getRow(/^Ines follows you Follow/).click();
  await expectPage('/user-page');
  await page.waitForTimeout(500); // a page that has just come isn't left at once
  await page.goBack();

  const gone = getRow(/^Ines follows Tomasz He/);
  await page.getByRole('button', { name: 'Options' }).nth(1).click();
  await press(page, 'Remove');
  await expect(gone).toHaveCount(0);
  await expectPage('/notifications-page');

  const amara = getRow(/^Amara is followed by people you know \d/);
  await expect(amara).toHaveCount(1);
  const place = await amara.boundingBox();
  if (!place) throw new Error('The row is nowhere.');
  const [x, y] = [place.x + 200, place.y + 20];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x - 150, y, { steps: 10 });
  await page.mouse.up();
  await page.waitForTimeout(500);
  await expectPage('/notifications-page');
  await page.mouse.click(360, y); // what the row has uncovered
  await expect(amara).toHaveCount(0);

  await getRow(/^An article that the app no longer opens Its/).click();
  await expectPage('/notifications-page');
  await getRow(/^Your reading list has arrived \d/).click();
  await expectPage('/path-page');
});
