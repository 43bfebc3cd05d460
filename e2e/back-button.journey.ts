import { test } from 'node:test';

import { openApp } from './support/app.ts';
import { goTo } from './support/go-to.ts';
import { signIn } from './support/sign-in.ts';
import { tapTwice } from './support/tap-twice.ts';

test('the back button goes back one screen at a time, and leaves the app from the first one', async (t) => {
  const { page } = await openApp(t);
  const launch = page.getByTestId('button-login');
  const login = page.getByTestId('welcome-email-btn');
  await launch.click();
  await login.click();
  await page.getByTestId('email-id-input').fill('fiona@kiv.test');

  await page.goBack();
  await login.waitFor();
  await page.goBack();
  await launch.waitFor();
  await page.goBack();
  await page.waitForURL('about:blank');
});

test('two quick taps on “Go back” close only one screen', async (t) => {
  const { page } = await openApp(t);
  await signIn(page, 'rosa@kiv.test');
  await page.getByRole('tab', { name: 'Diary' }).waitFor();
  const stands = (route: string) =>
    page.waitForFunction(`journeyHandle.navigationRef.getCurrentRoute().name === '${route}'`);
  for (const route of ['Profile', 'UserSettings', 'Membership']) {
    await goTo(page, route);
    await stands(route);
  }
  const goBack = page.getByRole('button', { name: 'Go back' }).last();
  // The second tap hits the "Go back" button of the screen below.
  await tapTwice(goBack);
  await stands('UserSettings');
  await page.waitForTimeout(1000);
  await stands('UserSettings');
  await goBack.click();
  await stands('Profile');
});
