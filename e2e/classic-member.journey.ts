import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setTimeout as delay } from 'node:timers/promises';

import type { Page } from 'playwright-core';

import { leaveAndReturn, openApp, savedEntries } from './support/app.ts';
import { signIn } from './support/sign-in.ts';

const settingUp = (page: Page) => page.getByText('Setting up your profile');
const tabs = (page: Page) => page.getByRole('tab');
const diaryTab = (page: Page) => page.getByRole('tab', { name: 'Diary' });
const row = (page: Page, name: string) => page.getByRole('button', { name, exact: false }).last();
const goBack = (page: Page) => page.getByRole('button', { name: 'Go back' }).last().click();

test('a member with results has five tabs, even while all services fail', async (t) => {
  const { page, control, cutServices, restoreServices } = await openApp(t, { locale: 'en-GB' });
  await control({ fault: 'slow', path: '/users/me', times: 1 });
  await signIn(page, 'rosa@kiv.test');
  await settingUp(page).waitFor();
  await diaryTab(page).waitFor();
  assert.deepEqual(await tabs(page).allTextContents(), ['Home', 'Food', 'Diary', 'Improve', 'Community']);

  await cutServices();
  await page.route(/ClassicSplashScreen-/, async (route) => {
    await delay(1500);
    await route.continue();
  });
  await page.reload();
  await page.locator('#splash').waitFor({ state: 'detached' });
  assert.notEqual(await page.locator('#root').innerText(), '', 'The page is empty after the splash screen');
  await diaryTab(page).waitFor();
  assert.equal(await tabs(page).count(), 5);
  await restoreServices();
});

test('a member without results has three tabs, and can try again if their profile doesn’t load', async (t) => {
  const { page, control } = await openApp(t, { locale: 'en-GB' });
  await control({ fault: '500', path: '/users/me' });
  await signIn(page, 'paula@kiv.test');
  const failure = page.getByText('We couldn’t load your profile');
  await failure.waitFor();
  // After the log-in, the app also tries again by itself, which could remove the button before the press. After a
  // reload, it doesn't.
  await page.reload();
  await failure.waitFor();
  await control({ fault: 'none' });
  await page.getByRole('button', { name: 'Try again' }).click();
  await diaryTab(page).waitFor();
  assert.deepEqual(await tabs(page).allTextContents(), ['Home', 'Diary', 'Community']);
});

test('a member can see their payments, cancel the renewal, invite a friend and log out', async (t) => {
  const { page } = await openApp(t, { locale: 'en-GB' });
  await signIn(page, 'rosa@kiv.test');
  await diaryTab(page).click();
  await page.getByRole('button', { name: 'Profile' }).click();
  const [offer] = await Promise.all([
    page.context().waitForEvent('page'),
    page.getByTestId('ProfileReferralBanner').click(),
  ]);
  const { pathname, searchParams } = new URL(offer.url());
  assert.match(pathname, /refer-a-friend-v2$/);
  assert.equal(searchParams.get('campaign'), 'GB_REF_1M10P');
  await offer.close();

  await page.getByRole('button', { name: 'Settings' }).click();
  await row(page, 'Payments').click();
  await page.getByText('Payments history').waitFor();
  await goBack(page);
  await row(page, 'Membership, Active').click();
  await page.getByText('Renews on').waitFor();
  await row(page, 'Cancel membership renewal').click();
  const portal = page.frameLocator('iframe');
  await portal.getByRole('button').click();
  await portal.getByText('won’t renew').waitFor();
  await goBack(page);
  await page.getByText('Expires on').waitFor();
  await page.getByRole('button', { name: 'Renew membership' }).waitFor();
  await goBack(page);
  await row(page, 'Membership, Ends on').waitFor();

  await row(page, 'Log out').click();
  await page.getByRole('button', { name: 'Log out', exact: true }).click();
  await page.getByTestId('button-login').waitFor();
  assert.deepEqual(
    (await savedEntries(page)).filter((key) => key !== 'persist:app'),
    [],
  );
});

test('a lapsed member is invited back, and gets in as soon as they have access again', async (t) => {
  const { page, control } = await openApp(t, { locale: 'en-GB' });
  await signIn(page, 'lars@kiv.test');
  await page.getByText('We’d love to have you back').waitFor();
  await control({ member: 'lars', access: 'true' });
  await leaveAndReturn(page);
  await diaryTab(page).waitFor();
});

test('a member can replace a forgotten password with a link from an email', async (t) => {
  const { page, backendLog } = await openApp(t, { locale: 'en-GB' });
  await page.getByTestId('button-login').click();
  await page.getByTestId('welcome-email-btn').click();
  await page.getByText('Forgot password?').click();
  const address = page.getByTestId('reset-email-input');
  await address.fill('nobody@kiv.test');
  await page.getByTestId('submit-button').click();
  await page.getByText('We couldn’t find an account').waitFor();
  await page.getByText('Dismiss').click();
  await address.fill('rosa@kiv.test');
  await page.getByTestId('submit-button').click();
  await page.getByText('Check your email').waitFor();
  await goBack(page);
  await page.getByTestId('button-login').waitFor();

  const [link = ''] = backendLog.flatMap((line) => /http\S*new-password\S*/.exec(line) ?? []);
  const mail = await page.context().newPage();
  await mail.goto(link);
  await mail.getByLabel('New password').fill('a-new-password');
  await mail.getByRole('button', { name: 'Save' }).dblclick();
  await mail.getByText('Your password is saved').waitFor();
  await mail.close();

  await signIn(page, 'rosa@kiv.test', 'a-new-password');
  await diaryTab(page).waitFor();
});
