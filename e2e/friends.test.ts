import { expectAccessible } from './support/accessibility.ts';
import { openGallery } from './support/gallery.ts';
import { openPage } from './support/pages.ts';
import { expect, test } from './support/test.ts';

for (const [width, height] of [
  [390, 844],
  [320, 568],
]) {
  test(`forty-five followers with any names stay within ${width} × ${height}`, async ({ page, startFrom }) => {
    await page.setViewportSize({ width, height });
    const { id } = await startFrom('many-followers');
    await openPage(page, 'bv.UserFriendsPage', { userId: id, initialScene: 'followers' });
    const follow = page.getByRole('button', { name: /^Follow / });
    await expect(follow.first()).toBeVisible();
    await expectAccessible(page);

    const seen = new Set<string>();
    await expect(async () => {
      const buttons = await follow.evaluateAll((all) =>
        all.map((button) => ({ name: button.ariaLabel ?? '', right: button.getBoundingClientRect().right })),
      );
      for (const { name, right } of buttons) {
        expect(right).toBeLessThanOrEqual(width);
        seen.add(name);
      }
      await page.getByTestId('users-list').hover();
      await page.mouse.wheel(0, height / 2);
      expect(seen.size).toBe(45);
    }).toPass({ intervals: [100] });
    expect([...seen].join()).not.toMatch(/[\u202a-\u202e\u2066-\u2069\n]/);
  });
}

test('the keyboard goes through tabs and people, and reaches no hidden list', async ({ page, startFrom, server }) => {
  const { id } = await startFrom('reader');
  await openPage(page, 'bv.UserFriendsPage', { userId: id });
  const tab = (name: string) => page.getByRole('tab', { name });
  await expect(page.getByRole('button', { name: 'Follow Ines Duarte' })).toBeVisible();
  await tab('followers').focus();
  await page.keyboard.press('Enter');
  await expect(tab('followers')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('button', { name: /^See suggested/ })).toHaveCount(0);

  await tab('suggested').focus();
  await page.keyboard.press('Tab'); // the list itself scrolls
  const first = page.getByRole('button', { name: /^Ines Duarte/ });
  if (!(await first.evaluate((button) => button === document.activeElement))) await page.keyboard.press('Tab');
  await expect(first).toBeFocused();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect
    .poll(async () => (await server.seenRequests()).filter(({ path }) => path.includes('/user/follow/')).length)
    .toBe(1);
});

test('whoever is mentioned is found beside the line, and written by a tap', async ({ page, startFrom }) => {
  await startFrom('reader');
  await openGallery(page);
  await page.getByRole('button', { name: 'Mentions', exact: true }).click();
  const field = page.getByRole('textbox', { name: 'Mention somebody' });
  await field.fill('');
  await field.pressSequentially('A long line that the field has to break, with @i');
  const ines = page.getByRole('button', { name: /^Ines Duarte/ });
  await expect(ines).toBeInViewport({ ratio: 1 });
  const [line, person] = [await field.boundingBox(), await ines.boundingBox()];
  expect(person?.y).toBeGreaterThanOrEqual((line?.y ?? 0) + (line?.height ?? 0));
  await expectAccessible(page);
  await ines.click();
  await expect(field).toHaveValue('A long line that the field has to break, with @ines ');
  await expect(ines).toHaveCount(0);
});
