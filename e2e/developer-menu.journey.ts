import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { openApp } from './support/app.ts';
import { signIn } from './support/sign-in.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();

async function openMenu(page: Page) {
  await button(page, 'Profile').click();
  await button(page, 'Settings').click();
  await button(page, 'Dev menu').click();
  await button(page, 'Dev Tools').waitFor();
}

test('staff sign in as a test user of theirs, who has come as far as they wanted', async (t) => {
  const permissions = ['clipboard-read', 'clipboard-write'];
  const { page } = await openApp(t, { permissions });
  await signIn(page, 'stella@kiv.test');
  await openMenu(page);
  await button(page, 'User accounts').click();
  await button(page, 'Create test user').click();
  await page.getByLabel('Day', { exact: true }).fill('60');
  await page.getByLabel('Test user password').fill('open sesame');
  await page.getByTestId('createTestUser').dblclick();
  await page.getByText(/\/open sesame has been created/).waitFor();
  await button(page, 'Login with new user').click();

  const email = await page.evaluate(() => navigator.clipboard.readText());
  assert.match(email, /@staff\.kiv\.test$/);
  await signIn(page, email, 'open sesame');
  await button(page, 'Profile').click();
  await page.getByText('My results', { exact: true }).waitFor();
  await button(page, /Blood sugar control/).waitFor();
});
