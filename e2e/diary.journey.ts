import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { leaveAndReturn, openApp } from './support/app.ts';
import { signIn } from './support/sign-in.ts';
import { slowDown } from './support/slow-phone.ts';
import { recordTestDay } from './support/test-day-records.ts';

const britain = { locale: 'en-GB', timezoneId: 'Europe/London' };

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();
const openDiary = (page: Page) => page.getByRole('tab', { name: 'Diary' }).click();

test('on the test day the tasks appear in order, and the app warns members who would break a fast', async (t) => {
  const app = await openApp(t, britain);
  const { page, control } = app;
  const goTo = async (time: string) => {
    await control({ time: `2027-03-10T${time}:00Z` });
    await page.clock.setSystemTime(`2027-03-10T${time}:00Z`);
    await page.reload();
  };
  await page.clock.install({ time: '2027-03-10T08:00:00Z' });
  await control({ time: '2027-03-10T08:00:00Z' });
  await control({ member: 'tessa', study_day: 1 });
  await page.reload();
  await signIn(page, 'tessa@kiv.test');
  await page.getByText('Let’s do your tests').waitFor();

  const reloaded = page.reload();
  const otherPhone = await recordTestDay(app);
  await reloaded;
  await button(page, /Eat & log your breakfast muffins/).waitFor();
  await leaveAndReturn(page, () => otherPhone.eatSetMeal('Breakfast', '2027-03-10T08:00:00.000Z'));
  await button(page, /Breakfast muffins/)
    .and(page.getByRole('button', { name: /Complete/ }))
    .waitFor();
  await goTo('08:30');
  await button(page, /Fast until 12:00/).waitFor();
  await button(page, /Breakfast muffins/).waitFor();

  await button(page, 'Add meal').click();
  await page.getByText('You should remain fasted until 12:00').waitFor();
  await button(page, 'Keep fasting').click();
  await page.getByText('You should remain fasted').waitFor({ state: 'detached' });
  await button(page, 'Add meal').click();
  await button(page, 'Add a meal').click();
  await page.getByText('What are you having?').waitFor();

  await goTo('12:05');
  await button(page, /5 minutes overdue.*Eat & log your lunch muffins/).waitFor();
  assert.equal(await page.getByText('Fast until').count(), 0);
});

test('a diary that is left open overnight changes to the new day, and gets its tabs', async (t) => {
  const { page, control } = await openApp(t, britain);
  const moveTo = async (time: string) => {
    await control({ time });
    await page.clock.setSystemTime(time);
  };
  const title = (text: string) => page.getByRole('heading', { name: text, exact: true }).waitFor();
  await page.clock.install({ time: '2027-03-10T23:50:00Z' });
  await control({ time: '2027-03-10T23:50:00Z' });
  await control({ member: 'tessa', study_day: 1 });
  await page.reload();
  await signIn(page, 'tessa@kiv.test');
  await button(page, /^Task.*Test your sensor/).waitFor();
  assert.equal(await page.getByRole('tab').count(), 0);

  await leaveAndReturn(page, () => moveTo('2027-03-11T00:10:00Z'));
  await title('Yesterday');
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  // Overdue tasks only appear in today's list.
  await button(page, /Test your sensor/).waitFor({ state: 'detached' });

  await leaveAndReturn(page, () => moveTo('2027-03-11T08:00:00Z'));
  await title('Today');
  await button(page, /Overdue.*Test your sensor/).waitFor();

  await slowDown(page);
  await leaveAndReturn(page, async () => {
    await control({ time: '2027-03-24T08:00:00Z' });
    await page.clock.fastForward(13 * 24 * 3600 * 1000);
  });
  await title('Today');
  await page.getByTestId('day-picker').getByRole('button', { name: 'Wednesday 24 March' }).waitFor();
});

test('a member can find and delete a meal of another week with the keyboard', async (t) => {
  const { page } = await openApp(t, britain);
  await signIn(page, 'rosa@kiv.test');
  await openDiary(page);
  // In the day picker, the Tab key only stops at today. From there, the arrow keys lead to Wednesday of last
  // week.
  const tabStop = page.getByTestId('day-picker').locator('[role="button"]:not([tabindex="-1"])');
  await tabStop.focus();
  for (let days = 7; days > 0; days -= 1) await page.keyboard.press('ArrowLeft');
  const wednesday = page.getByRole('button', { name: /^Wednesday .* day score/ }).and(page.locator(':focus'));
  await wednesday.waitFor();
  await page.keyboard.press('Enter');
  const total = page.getByText(/Total Calories/);
  await total.waitFor();
  const place = await wednesday.boundingBox();
  assert.ok(place && place.x >= 0, 'The day picker no longer shows the chosen day');
  const before = await total.textContent();

  const meals = page.getByRole('button', { name: /· (Breakfast|Lunch|Dinner)/ });
  const count = await meals.count();
  await button(page, 'Delete').focus();
  await page.keyboard.press('Enter');
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
  await page.getByText('Meal has been removed').waitFor();
  await page.waitForFunction((text) => !document.body.innerText.includes(text ?? ''), before);
  assert.equal(await meals.count(), count - 1);

  await meals.first().click();
  await page
    .getByRole('button', { name: /Save|Update|Log/ })
    .first()
    .waitFor();
});

test('without a network the diary shows saved data, and later it loads the rest', async (t) => {
  const { page, control, cutServices, restoreServices } = await openApp(t, britain);
  await signIn(page, 'greta@kiv.test');
  await openDiary(page);
  const survey = button(page, /Overdue.*Describe your current diet/);
  await survey.waitFor();
  const meals = page.getByRole('button', { name: /· (Breakfast|Lunch|Dinner)/ });

  // Waits until the diary has loaded the data that it will show offline.
  await page.waitForLoadState('networkidle');
  await cutServices();
  await page.reload();
  await openDiary(page);
  await page.getByText('Reflect on your day').waitFor();
  await restoreServices();

  for (const path of ['/meals', '/participant-events', '/testingcycle-service', '/results/me', '/cms']) {
    await control({ fault: '500', path, times: 1 });
  }
  await page.reload();
  await openDiary(page);
  await page.getByText('Reflect on your day').waitFor();
  await page.waitForLoadState('networkidle');
  await page.reload();
  await openDiary(page);
  await survey.waitFor();
  await page.getByTestId('day-picker').evaluate((strip) => strip.scrollBy({ left: -strip.clientWidth }));
  await page
    .getByRole('button', { name: / day score/ })
    .first()
    .click();
  await meals.first().waitFor();
});
