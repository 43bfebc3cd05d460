import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { kitOf } from '../backend/rules/test-programme/testing-cycles.ts';
import { openApp, type RunningApp } from './support/app.ts';
import { createReader } from './support/create-reader.ts';
import { fakeCamera } from './support/fake-camera.ts';
import { buttonInView } from './support/in-view.ts';
import { waitForMessage } from './support/messages.ts';
import { signIn } from './support/sign-in.ts';
import { turnPagesTo } from './support/turn-pages.ts';
import { waitUntilStill } from './support/wait-until-still.ts';

const britain = { locale: 'en-GB', timezoneId: 'Europe/London' };

const press = (page: Page, name: string | RegExp) => buttonInView(page, name).click();

/**
 * Presses "Confirm time" until it works. The first attempt doesn't reach the backend, and the response to the
 * second one is lost.
 */
async function confirmTime({ page, control }: RunningApp) {
  for (const fault of ['offline', 'lost-answer']) {
    await control({ fault, path: 'POST *blood-spot-cards', times: 1 });
    await press(page, 'Confirm time');
    await waitForMessage(page, 'Network error');
  }
  await buttonInView(page, 'Confirm time').dblclick();
}

/** Reloads the app, and returns the logged blood tests from the backend. */
async function readCards(app: RunningApp) {
  const read = createReader(app);
  await app.page.reload();
  const cards = await read<{ results: Record<string, unknown>[] }>(
    '/monolith/api/kiv_app/v3/blood-spot-cards/',
  );
  return cards.results;
}

test('a member can apply and check their sensor, and mark the task as incomplete', async (t) => {
  const { page, control } = await openApp(t, britain);
  await signIn(page, 'ulla@kiv.test');
  await press(page, /Apply your blood sugar sensor/);
  await turnPagesTo(page, 'No, another account');
  await press(page, 'I’ve reinstalled it');
  await buttonInView(page, 'Next page').waitFor();
  await buttonInView(page, 'Yes, I did').waitFor({ state: 'detached' });
  await page.getByText('sensor@kiv.test').waitFor();
  await turnPagesTo(page, 'Yes, I did');
  await turnPagesTo(page, 'My sensor is on');
  await control({ fault: '500', path: 'POST *participant-events', times: 1 });
  await press(page, 'Mark this task as complete');
  await page.getByRole('alert').waitFor();
  await press(page, 'Mark this task as complete');

  await waitUntilStill(page);
  await press(page, /Check your sensor/);
  await turnPagesTo(page, 'Yes, I can see data');
  await turnPagesTo(page, 'Mark this task as complete');

  await press(page, /Blood sugar sensor applied/);
  await press(page, 'Edit this task');
  await press(page, 'Mark this task as incomplete');
  await press(page, 'Confirm');
  await buttonInView(page, /(As soon as possible|Overdue).*Apply your blood sugar sensor/).waitFor();
});

test('a blood spot card is logged only once, and its photo, barcode and time can be changed', async (t) => {
  const camera = fakeCamera(t);
  await camera.showBarcode('CARD-1', 'Code128');
  const app = await openApp(t, { ...britain, ...camera });
  const { page, control } = app;
  await control({ member: 'ulla', study_day: 1 });
  await signIn(page, 'ulla@kiv.test');
  await press(page, /Do your blood test/);
  await turnPagesTo(page, 'Log your blood test');
  await press(page, 'Take photo');
  await press(page, 'Confirm photo');
  await control({ fault: '500', path: '/photos', times: 1 });
  await press(page, 'Confirm time');
  await page.getByText('Unable to complete blood spot card task.').waitFor();
  await confirmTime(app);
  await press(page, 'Back to my diary');

  const [logged, ...others] = await readCards(app);
  assert.equal(others.length, 0);
  assert.equal(logged?.barcode, 'CARD-1');

  const change = async (what: string) => {
    await press(page, 'Edit this task');
    await press(page, what);
  };
  await press(page, /Blood test/);
  await change('Change the time');
  await page.getByLabel('Hour').press('ArrowUp');
  await press(page, 'Confirm time');
  await camera.showBarcode('CARD-2', 'Code128');
  // Saving the new barcode fails at first. The card is still in front of the camera, so it is scanned again.
  await control({ fault: '500', path: `/blood-spot-cards/${String(logged.id)}`, times: 1 });
  await change('Change the barcode');
  await page.getByText('Scan the barcode on the card').waitFor({ state: 'detached' });
  await change('Change the photo of the card');
  await press(page, 'Take photo');
  await press(page, 'Confirm photo');
  await buttonInView(page, 'Edit this task').waitFor();

  const [changed, ...more] = await readCards(app);
  assert.equal(more.length, 0);
  assert.equal(changed?.id, logged.id);
  assert.equal(changed?.barcode, 'CARD-2');
  const moved = Date.parse(String(changed?.measured_at)) - Date.parse(String(logged.measured_at));
  assert.equal(moved, -3_600_000);
  assert.notDeepEqual(changed?.spots_photo, logged.spots_photo);
});

test('a blood test needs the member’s own tube, and is logged after the instructions', async (t) => {
  const camera = fakeCamera(t);
  await camera.showBarcode('1234567', 'Code128');
  const app = await openApp(t, { ...britain, ...camera });
  const { page } = app;
  await signIn(page, 'tessa@kiv.test');
  await press(page, /Do your blood test/);
  await press(page, 'Scan barcode');
  await page.getByText('This isn’t the right tube').waitFor();
  await camera.showBarcode(kitOf('tessa', 1).serial, 'Code128');
  await press(page, 'Scan again');
  await turnPagesTo(page, 'Yes, enough');
  await turnPagesTo(page, 'Log your blood test');
  await confirmTime(app);
  await press(page, 'What happens next?');
  await press(page, 'Back to my diary');
  await buttonInView(page, /Blood test/).waitFor();
  assert.equal((await readCards(app)).length, 1);
});

test('a reminder’s link opens the blood test that is due, and its barcode is saved', async (t) => {
  const camera = fakeCamera(t);
  await camera.showBarcode('123456789012', 'Code128');
  const app = await openApp(t, { ...britain, ...camera });
  const { page, origin, control } = app;
  await page.goto(`${origin}/mobile-app/open-do-blood-test`);
  await signIn(page, 'bella@kiv.test');
  await turnPagesTo(page, 'Scan the tube');
  await press(page, 'Next');
  await press(page, 'Log the time');
  await confirmTime(app);
  await press(page, 'Back to my diary');
  const [logged, ...others] = await readCards(app);
  assert.equal(others.length, 0);
  assert.equal(logged?.barcode, '123456789012');
  assert.equal(logged?.blood_test_type, 'NIGHTINGALE');

  // Until the day has reloaded, its rows move, and a press could hit the wrong one.
  await page.getByRole('heading', { name: 'To-do list' }).waitFor();
  await waitUntilStill(page);
  await press(page, 'Do your Nightingale blood test');
  await press(page, 'Edit this task');
  await camera.showBarcode('210987654321', 'Code128');
  await control({ fault: 'offline', path: `/blood-spot-cards/${String(logged.id)}`, times: 1 });
  await press(page, 'Change the barcode');
  await waitForMessage(page, 'Network error');
  await waitForMessage(page, 'Task details updated');
  assert.equal((await readCards(app))[0]?.barcode, '210987654321');
});
