import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { Meal } from '~/domain/meal/meal';

import { kitOf } from '../backend/rules/test-programme/testing-cycles.ts';
import { openApp } from './support/app.ts';
import { watchLogin } from './support/create-reader.ts';
import { fakeCamera } from './support/fake-camera.ts';
import { waitForMessage } from './support/messages.ts';
import { signIn } from './support/sign-in.ts';
import { turnPagesTo } from './support/turn-pages.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
/** Opens the task with the keyboard, because the diary's header may cover it. */
const openTask = (page: Page, name: RegExp) => button(page, name).press('Enter');
const openDiary = (page: Page) => page.getByRole('tab', { name: 'Diary' }).click();

/**
 * Returns a function that counts the events of a type that the app has sent. An event that is sent again
 * counts only once.
 */
function countEvents(page: Page) {
  const ids = new Map<string, Set<string>>();
  page.on('request', (request) => {
    if (request.method() !== 'POST' || !request.url().includes('/participant-events/')) return;
    const { id, event_type } = request.postDataJSON() as { id: string; event_type: string };
    ids.set(event_type, (ids.get(event_type) ?? new Set()).add(id));
  });
  return (type: string) => ids.get(type)?.size ?? 0;
}

test('only the barcode of this test’s tube is accepted', async (t) => {
  const camera = fakeCamera(t);
  await camera.showBarcode('12345', 'Code128');
  const { page, control } = await openApp(t, camera);
  await signIn(page, 'erika@kiv.test');
  await openDiary(page);
  await openTask(page, /Take your stool sample/);

  await control({ fault: '500', path: '/public/config/me', times: 1 });
  await button(page, 'Scan barcode').click();
  await waitForMessage(page, 'Network error');
  await button(page, 'Scan barcode').click();
  await page.getByText('That’s not your tube’s barcode').waitFor();
  const scanNext = async (barcode: string) => {
    await camera.showBarcode(barcode, 'Code128');
    await button(page, 'Scan again').click();
  };
  await scanNext('7654321-STOOL1');
  await page.getByText('This isn’t the right tube').waitFor();
  await scanNext(`${kitOf('erika', 1).serial}-STOOL1`);
  await page.getByText('This tube is from a different kit').waitFor();
  await scanNext(`${kitOf('erika', 2).serial}-STOOL1`);
  await page.getByText('Let’s meet the bacteria in your gut').waitFor();
  await page.goBack();
  await page.getByRole('tab', { name: 'Diary', selected: true }).waitFor();
});

test('a sample is recorded and returned only once, despite a lost response and double presses', async (t) => {
  const { page, control } = await openApp(t);
  const eventsOf = countEvents(page);
  await signIn(page, 'erika@kiv.test');
  await openDiary(page);
  await openTask(page, /Take your stool sample/);
  await button(page, 'Scan barcode').click();
  await page.getByText("Can't scan the barcode?").click();
  const field = page.getByLabel('Barcode', { exact: true });
  await field.fill('123');
  await button(page, 'Submit barcode').click();
  await page.getByText("The numbers don't match your tube's label").waitFor();
  await field.fill(kitOf('erika', 2).serial);
  await button(page, 'Submit barcode').click();
  await page.getByText('Let’s meet the bacteria in your gut').waitFor();
  await turnPagesTo(page, 'Enter the time');

  await control({ fault: 'lost-answer', path: 'POST *participant-events', times: 1 });
  await button(page, 'Confirm time').dblclick();
  await waitForMessage(page, 'Network error');
  await button(page, 'Confirm time').dblclick();
  await openTask(page, /Return your stool sample/);
  await button(page, 'Mark this task as complete').dblclick();
  await page.getByRole('tab', { name: 'Diary', selected: true }).waitFor();
  assert.deepEqual([eventsOf('SETUP_STOOL_SAMPLE'), eventsOf('RETURN_STOOL_SAMPLE')], [1, 1]);
});

test('the gut transit time appears once blue cookies and blue stool are logged', async (t) => {
  const { page, origin, control } = await openApp(t, { timezoneId: 'Europe/London' });
  await page.clock.install({ time: '2027-03-10T12:00:00Z' });
  await control({ time: '2027-03-10T12:00:00Z' });
  await control({ member: 'bella', study_day: 1 });
  await page.reload();
  const getLogin = watchLogin(page);
  await signIn(page, 'bella@kiv.test');
  const serving = {
    id: 'blue-1',
    food: { id: 'test-cookie', name: 'Test cookie' },
    quantity: '60',
    unit: 'g',
    product: { barcode: 'MEAL-99' },
  };
  const blueMeal = new Meal({
    id: 'blue',
    meal_type: 'Breakfast',
    start_at: '2027-03-10T10:30:00.000Z',
    start_at_tz: 'Europe/London',
    dishes: [{ id: 'blue-dish', name: 'Test cookie', servings: [serving] }],
  } as never).prepareToSubmit();
  const answer = await fetch(`${origin}/monolith/api/kiv_app/v3/meals/`, {
    method: 'POST',
    headers: { ...(await getLogin()), 'content-type': 'application/json' },
    body: JSON.stringify(blueMeal),
  });
  assert.equal(answer.ok, true, await answer.text());

  await button(page, /^Log$/).click();
  await button(page, "No, I haven't").click();
  await button(page, 'Ok, I will keep looking').click();
  await button(page, /^Log$/).click();
  await button(page, 'Yes, I have').click();
  await button(page, 'Complete').click();
  await button(page, /^Gut transit time logged/).click();
  await page.getByText('Your gut transit time is 1 hr 30 mins').waitFor();

  await button(page, 'Edit this task').click();
  await page.getByText('Mark this task as incomplete').click();
  await button(page, 'Confirm').click();
  await button(page, /^Log$/).waitFor();
});
