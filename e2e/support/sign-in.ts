import type { Page } from 'playwright-core';

import { SAMPLE_PASSWORD } from '../../backend/samples/sample-members.ts';

/** Signs in from the launch screen, as a member would. */
export async function signIn(page: Page, email: string, password = SAMPLE_PASSWORD) {
  await page.getByTestId('button-login').click();
  await page.getByTestId('welcome-email-btn').click();
  await page.getByTestId('email-id-input').fill(email);
  await page.getByTestId('password-input').fill(password);
  await page.getByTestId('email-login-button').click();
}
