import type { Page } from '@playwright/test';

import { press } from './pages.ts';
import { expect, type Server } from './test.ts';

/** On the sign-in page. An unknown address makes a new account. */
export async function signInByCode(page: Page, server: Server, email: string) {
  await press(page, 'Continue with Email');
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('textbox').fill(email);
  await sheet.getByRole('button', { name: 'Continue' }).click();
  await expect(sheet.getByText('Check your email')).toBeVisible();
  const { code } = await server.readMail(email);
  await sheet.getByRole('textbox').fill(code);
  await sheet.getByRole('button', { name: 'Continue' }).click();
}
