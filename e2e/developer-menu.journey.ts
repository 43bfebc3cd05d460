import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { openApp } from './support/app.ts';
import { goTo } from './support/go-to.ts';
import { signIn } from './support/sign-in.ts';
import { recordTestDay } from './support/test-day-records.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();

async function openMenu(page: Page) {
  await button(page, 'Profile').click();
  await button(page, 'Settings').click();
  await button(page, 'Dev menu').click();
  await button(page, 'Dev Tools').waitFor();
}

test('staff can create a test user on a certain day of the programme, and sign in as them', async (t) => {
  const permissions = ['clipboard-read', 'clipboard-write'];
  const { page } = await openApp(t, { permissions });
  await signIn(page, 'stella@kiv.test');
  await page.getByText(/^Good .*, Stella!$/).waitFor();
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
  await page.getByText(/^Good .*!$/).waitFor();
  await button(page, 'Profile').click();
  await page.getByText('My results', { exact: true }).waitFor();
  await button(page, /Blood sugar control/).waitFor();
});

test('when the test day is moved, its records move with it', async (t) => {
  const app = await openApp(t, { locale: 'en-GB', timezoneId: 'Europe/London' });
  const { page, control } = app;
  const now = '2027-03-13T10:00:00Z'; // a Saturday
  await page.clock.install({ time: now });
  await control({ time: now });
  await control({ member: 'tessa', study_day: 2 });
  await control({ flag: 'enable_dev_menu_access', variation: 'on' });
  await page.reload();
  await signIn(page, 'tessa@kiv.test');
  const { eatSetMeal, takeBloodTest } = await recordTestDay(app);
  await eatSetMeal('Breakfast', '2027-03-12T08:00:00.000Z');
  await takeBloodTest('2027-03-12T14:00:00.000Z');

  await page.getByRole('tab', { name: 'Diary' }).waitFor();
  await goTo(page, 'DevMenu');
  await button(page, 'Modify setup').click();
  await button(page, 'Update study date').click();
  for (let days = 0; days < 3; days += 1) await page.getByRole('spinbutton').press('ArrowUp');
  await button(page, 'Set study start date').click();
  await page.getByText('backwards 3 days?').waitFor();
  await button(page, 'Okay').click();
  await button(page, 'Modify setup').waitFor();
  await button(page, 'Go back').click();
  await page.getByRole('tab', { name: 'Diary' }).click();
  const openDay = (name: RegExp) => page.getByRole('button', { name }).last().click();
  await openDay(/^Friday.*12/);
  await page.getByText('Log all your meals & drinks').waitFor();
  await openDay(/^Tuesday.*9/);
  await button(page, /Breakfast muffins/).waitFor();
  await button(page, /Blood test.*14:00/).waitFor();
});
