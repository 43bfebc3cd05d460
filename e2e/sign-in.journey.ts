import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { openApp, savedEntries } from './support/app.ts';
import { signIn } from './support/sign-in.ts';

const homeTab = (page: Page) => page.getByRole('button', { name: 'Home tab' });

test('a free member stays signed in without a network, and logging out deletes their saved data', async (t) => {
  const { page, cutServices, restoreServices } = await openApp(t);
  await signIn(page, 'fiona@kiv.test');
  await homeTab(page).waitFor();

  await page.reload();
  await homeTab(page).waitFor();

  await cutServices();
  await page.addInitScript(() => {
    const now = Date.now;
    Date.now = () => now() + 2 * 60 * 60 * 1000; // the token lasts an hour
  });
  await page.reload();
  await homeTab(page).waitFor();
  await restoreServices();

  await page.getByRole('button', { name: 'Profile tab' }).click();
  await page.getByTestId('button-log-out').click();
  await page.getByRole('button', { name: 'Log out' }).last().click();
  await page.getByTestId('button-start-for-free').waitFor();
  await page.reload();
  await page.getByTestId('button-start-for-free').waitFor();
  assert.deepEqual(
    (await savedEntries(page)).filter((key) => key !== 'persist:app'),
    [],
  );
});

test('a member can sign in if the browser can’t save data, and sees a warning', async (t) => {
  const { page } = await openApp(t);
  await page.addInitScript(() => {
    const refuse = () => {
      throw new DOMException('Full', 'QuotaExceededError');
    };
    Storage.prototype.setItem = refuse;
    IDBObjectStore.prototype.put = refuse;
  });
  await page.reload();
  await signIn(page, 'fiona@kiv.test');
  await homeTab(page).waitFor();
  await page.getByText('Storage is full or private mode is on').waitFor();
});

test('a member who logs out before the identity kit has loaded stays logged out', async (t) => {
  const { page } = await openApp(t);
  await signIn(page, 'fiona@kiv.test');
  await homeTab(page).waitFor();
  // The identity kit is a separate file. This test blocks it, as a lost network would.
  const kit = /\/kit-\w+\.js$/;
  await page.route(kit, (route) => route.abort());
  await page.reload();
  await homeTab(page).waitFor();
  await page.getByRole('button', { name: 'Profile tab' }).click();
  await page.getByTestId('button-log-out').click();
  await page.getByRole('button', { name: 'Log out' }).last().click();
  const launch = page.getByTestId('button-start-for-free');
  await launch.waitFor();

  const hasCome = page.waitForResponse(kit);
  await page.unroute(kit);
  await hasCome;
  await page.waitForTimeout(1000);
  await launch.waitFor();
  await page.reload();
  await launch.waitFor();
});

test('a wrong password and an unknown address show the same message, and a stopped backend another one', async (t) => {
  const { page, stopBackend } = await openApp(t);
  const wrong = page.getByText('The email or password you entered is incorrect.');
  await signIn(page, 'fiona@kiv.test', 'wrong-password');
  await wrong.waitFor();
  await page.getByText('Dismiss').click();
  await wrong.waitFor({ state: 'detached' });

  await page.getByTestId('email-id-input').fill('nobody@kiv.test');
  await page.getByTestId('email-login-button').click();
  await wrong.waitFor();
  await page.getByText('Dismiss').click();

  await stopBackend();
  await page.getByTestId('email-login-button').click();
  await page.getByText('Unexpected error while logging in.').waitFor();
  assert.equal(await page.getByTestId('email-id-input').inputValue(), 'nobody@kiv.test');
});

for (const { locale, launch } of [
  { locale: 'en-US', launch: 'Start for free' },
  { locale: 'en-GB', launch: 'Log In' },
  { locale: 'fr-FR', launch: 'Log In' },
]) {
  test(`${locale} opens with "${launch}"`, async (t) => {
    const { page } = await openApp(t, { locale });
    await page.getByText(launch, { exact: true }).waitFor();
  });
}
