import { test } from 'node:test';

import { openApp } from './support/app.ts';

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
