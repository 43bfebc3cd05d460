import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { boxBarcodeOf, kitOf } from '../backend/rules/test-programme/testing-cycles.ts';
import { leaveAndReturn, openApp, type RunningApp } from './support/app.ts';
import { createReader } from './support/create-reader.ts';
import { fakeCamera } from './support/fake-camera.ts';
import { signIn } from './support/sign-in.ts';
import { turnPagesTo } from './support/turn-pages.ts';

const HOUR_MS = 3600 * 1000;
const boxOf = (username: string) => boxBarcodeOf(kitOf(username, 1));

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();
/** Sets the time of the app and the backend to this many hours after the kit was ordered. */
async function goTo({ page, control }: RunningApp, hours: number) {
  const time = new Date(new Date().setUTCHours(7, 30, 0, 0) + hours * HOUR_MS);
  await control({ time: time.toISOString() });
  await page.clock.setSystemTime(time);
}

const endFilm = (page: Page) =>
  page.waitForFunction(() => {
    const film = document.querySelector('video');
    if (!film?.duration || film.paused) return false;
    film.currentTime = film.duration - 0.2;
    return true;
  });

/** Goes from the first page of the story to the page that asks the member to confirm the chosen day. */
async function chooseDay(page: Page) {
  await press(page, 'Next');
  await turnPagesTo(page, 'Choose date');
  await page
    .getByRole('button', { name: /^\w+day \d+ \w+$/, disabled: false })
    .nth(2)
    .click();
  await press(page, 'Choose start date');
}

test('a new member tracks and scans their kit and chooses a day, and no finished step appears again', async (t) => {
  const camera = fakeCamera(t);
  const app = await openApp(t, camera);
  const { page } = app;
  await page.clock.install();
  await goTo(app, 1);
  await page.reload();
  await signIn(page, 'oona@kiv.test');
  await endFilm(page);
  await page.getByText('Welcome to KIV, Oona!').waitFor();
  await goTo(app, 21);
  await leaveAndReturn(page);
  await page.getByText("We're getting your kit ready...").waitFor();
  await goTo(app, 45);
  await leaveAndReturn(page);
  await page.getByText('Your test kit is on the way!').waitFor();
  await goTo(app, 93);
  await page.reload();

  // The text must be below the camera's picture. Both the text and the box are light, so nobody could read it
  // on the picture.
  await camera.showBarcode('5000112637922', 'EAN13');
  await press(page, 'Scan my kit');
  const picture = await page.locator('video').boundingBox();
  const wayOut = await page.getByText("Can't scan the barcode?").boundingBox();
  assert.ok(picture && wayOut && picture.y + picture.height <= wayOut.y);
  await press(page, 'Back');

  const scan = async (barcode: string) => {
    await camera.showBarcode(barcode, 'Code128');
    await press(page, 'Scan my kit');
  };
  await scan('PARCEL-42');
  await page.getByText('Did you scan the wrong barcode?').waitFor();
  await press(page, 'Scan again');
  await press(page, 'Back');
  await scan(boxOf('kira'));
  await page.getByText("Was that someone else's box?").waitFor();
  await press(page, 'Scan again');
  await press(page, 'Back');
  await scan(boxOf('oona'));
  await page.getByText('Testing is split up into 3 easy phases').waitFor();

  await page.reload();
  await press(page, 'Choose start date');
  await chooseDay(page);
  await press(page, 'Confirm start date');
  await press(page, 'Done');
  await page.getByText('days before your tests').waitFor();
  await page.reload();
  await page.getByText('days before your tests').waitFor();
});

test('a failed step shows a message, and is saved only once in the end', async (t) => {
  const app = await openApp(t);
  const { page, control } = app;
  const read = createReader(app);
  await page.clock.install();
  await page.reload();
  await signIn(page, 'kira@kiv.test');
  await page.waitForRequest(/participant-events/);
  const tracking = /track\/me\/kit/;
  await page.route(tracking, (route) => route.abort());
  await page.reload();
  await press(page, 'Scan my kit');
  await page.unroute(tracking);

  const events = 'POST *participant-events';
  const startDate = 'POST *test_start_date';
  const isTold = async (path: string, fault: string, word: string) => {
    const message = page.getByText(word);
    await control({ fault, path, times: 1 });
    await press(page, 'Confirm start date');
    await message.waitFor();
    await page.clock.fastForward(3500);
    await message.waitFor({ state: 'detached' });
  };
  // A scan that can't be saved doesn't stop the member. It is sent again together with the start date.
  await control({ fault: 'offline', path: events, times: 1 });
  await press(page, 'Enter barcode manually');
  await page.getByRole('textbox').fill(boxOf('kira').toLowerCase());
  await page.keyboard.press('Enter');
  await chooseDay(page);
  await isTold(startDate, 'offline', 'Unable to select start date');
  // The start date is saved, so the app continues although the response is lost.
  await control({ fault: 'lost-answer', path: startDate, times: 1 });
  await isTold(events, 'offline', 'Network error');
  await isTold(events, 'lost-answer', 'Network error');
  await page.getByRole('button', { name: 'Confirm start date' }).dblclick();
  await press(page, 'Done');
  await page.getByText('days before your tests').waitFor();

  const { results } = await read<{ results: { event_type: string }[] }>(
    '/monolith/api/kiv_app/v3/participant-events/?limit=100',
  );
  assert.deepEqual(results.map(({ event_type }) => event_type).toSorted(), [
    'BOX_SCANNED',
    'ONBOARDING_VIDEO',
    'SELECT_START_DATE',
  ]);
});
