import type { Page } from '@playwright/test';

import type { PageName } from '@/foundation/page-names';
import type { TestProps } from '@/navigation/open-page-in-test';

import { expect } from './test.ts';

/** Opens a page over the one that shows, as a tap would. An app that isn't running yet is started first. */
export function openPage<Name extends PageName>(page: Page, pageName: Name, ...props: TestProps<Name>): Promise<void>;
export async function openPage(page: Page, pageName: PageName, props?: object) {
  if (page.url() === 'about:blank') await page.goto('/');
  await expect(page).not.toHaveURL('/'); // the start page has given way to the first one
  const before = page.url();
  // In vain while the same page was opened a moment ago: that would be a double tap.
  await expect(() =>
    page.evaluate((wanted) => openPageInTest(wanted.pageName, wanted.props), { pageName, props }),
  ).toPass({ timeout: 5000 });
  await expect(page).not.toHaveURL(before);
}

/** Every page that is open, covered ones included. */
export const pageStack = (page: Page) => page.getByTestId(/^bv\./);

export const press = (page: Page, button: string | RegExp) =>
  page.getByRole('button', { name: button }).filter({ visible: true }).last().click();

/** The welcome page's button, whose name depends on how many slides have passed. */
export const leaveWelcome = (page: Page) => press(page, /^(Skip|Get started)$/i);
