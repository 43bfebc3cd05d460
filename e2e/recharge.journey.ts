import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Locator } from 'playwright-core';

import { openApp } from './support/app.ts';
import { signIn } from './support/sign-in.ts';

test('the morning’s score leads to yesterday’s meals and their ingredients', async (t) => {
  const { page, control } = await openApp(t);
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
  await signIn(page, 'frank@kiv.test');
  await page.getByRole('button', { name: 'Home tab' }).waitFor();

  await control({ fault: '500', path: 'readiness-score' });
  await press('Insights tab');
  await page.getByRole('dialog').getByText('Continue').waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await page.getByText('Looks like there was a problem').waitFor();
  await control({ fault: 'none' });
  await press('Home tab');
  await press('Insights tab');
  await page.getByText('Score breakdown').waitFor();

  const scoreOf = async (row: Locator) => /\d+$/.exec((await row.innerText()).trim())?.[0];
  const meal = page.getByRole('button', { name: /Turkey sandwich/ }).last();
  const mealScore = await scoreOf(meal);
  await meal.click();
  await page.getByRole('button', { name: `Meal score of ${mealScore} - ` }).waitFor();
  const turkey = page.getByRole('button', { name: /^Turkey\s*60 g/ });
  const foodScore = await scoreOf(turkey);
  await turkey.click();
  await page.getByLabel(`Food score of ${foodScore} - `).first().waitFor();
  await page.getByText('Facts', { exact: true }).waitFor();
});

test('last night’s sleep and yesterday’s steps are read from the health store once a day', async (t) => {
  const { page, control } = await openApp(t);
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
  const days: string[] = [];
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().includes('/wearable/day'))
      days.push(request.postDataJSON().calendar_date);
  });
  await signIn(page, 'frank@kiv.test');
  await press('Insights tab');
  await press('Continue');
  await press('Don’t allow');
  await page.getByText('Score breakdown').waitFor();
  await page.getByText('Refresh data').waitFor();
  assert.equal(await page.getByText('9,667').count(), 0);

  await press('Profile tab');
  await press('Connections');
  await press('Connect');
  await press('Allow all');
  await page.getByText('Connected').waitFor();
  await press('Go back');
  await press('Insights tab');
  await page.getByText('Refresh data').click();
  await page.getByText('9,667').waitFor();
  await page.getByText('7h 10m').waitFor();

  const before = days.length;
  await page.reload();
  await page.getByRole('button', { name: 'Home tab' }).waitFor();
  assert.equal(new Set(days).size, 1);
  assert.equal(days.length, before);

  const tomorrow = new Date(Date.now() + 24 * 3600 * 1000);
  tomorrow.setHours(12);
  await control({ time: tomorrow.toISOString() });
  await page.clock.install({ time: tomorrow });
  const next = page.waitForRequest((request) => request.url().includes('/wearable/day'));
  await page.reload();
  assert.notEqual((await next).postDataJSON().calendar_date, days[0]);
});
