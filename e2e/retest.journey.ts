import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { kitOf } from '../backend/rules/test-programme/testing-cycles.ts';
import { answerSurvey } from './support/answer-survey.ts';
import { openApp } from './support/app.ts';
import { buttonInView } from './support/in-view.ts';
import { waitForMessage } from './support/messages.ts';
import { signIn } from './support/sign-in.ts';
import { turnPagesTo } from './support/turn-pages.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();

// In Los Angeles, the clocks go forward on the fourth day of the retest.
for (const [timezoneId, offset] of [
  ['Asia/Tokyo', '+09:00'],
  ['America/Los_Angeles', '-08:00'],
] as const) {
  test(`a retest runs on the days that its member chose in ${timezoneId}`, async (t) => {
    const { page, control } = await openApp(t, { timezoneId });
    const goTo = async (localTime: string) => {
      const time = new Date(`${localTime}:00${offset}`).toISOString();
      await control({ time });
      await page.clock.setSystemTime(time);
      await page.reload();
      await page.getByRole('tab', { name: 'Diary' }).click();
    };
    await page.clock.install({ time: `2027-03-10T10:00:00${offset}` });
    await control({ time: new Date(`2027-03-10T10:00:00${offset}`).toISOString() });
    await control({ member: 'olga', study_day: 130 });
    await page.reload();
    await signIn(page, 'olga@kiv.test');
    await page.getByRole('tab', { name: 'Diary' }).click();

    await page.getByText('Scan your retest kit').click();
    await page.getByText("Can't scan the barcode?").click();
    await page.getByLabel('Barcode', { exact: true }).fill(kitOf('olga', 2).serial);
    await button(page, 'Submit barcode').click();
    await button(page, 'Next page').click();
    await button(page, 'Pick my test date').click();
    await turnPagesTo(page, 'Choose start date');
    await page.getByTestId('Day-2027-03-11').click();
    await button(page, 'Start on Thu 11 Mar').click();
    await page.getByRole('tab', { name: 'Diary' }).waitFor();

    await goTo('2027-03-11T00:30');
    await page.getByText('Day 1 · Gut health retest').waitFor();
    await button(page, /Describe your current diet/).waitFor();
    await goTo('2027-03-14T00:30');
    await page.getByText('Day 4 · Gut health retest').waitFor();
    await button(page, /Take your stool sample/).waitFor();
  });
}

test('the tasks of a retest are recorded with its id, and can be corrected', async (t) => {
  const { page } = await openApp(t);
  const sent: Record<string, unknown>[] = [];
  page.on('request', (request) => {
    if (request.url().includes('/participant-events/') && request.method() !== 'GET')
      sent.push(request.postDataJSON() as Record<string, unknown>);
  });
  const press = (name: string | RegExp) => buttonInView(page, name).click();
  const typeBarcode = async (barcode: string) => {
    await page.getByText("Can't scan the barcode?").click();
    await page.getByLabel('Barcode', { exact: true }).fill(barcode);
    await press('Submit barcode');
  };
  await signIn(page, 'erika@kiv.test');
  await page.getByRole('tab', { name: 'Diary' }).click();

  await page.getByRole('button', { name: /Update your health assessment/ }).press('Enter');
  await press('Complete assessment');
  await answerSurvey(page.frameLocator('iframe'));

  await page.getByRole('button', { name: /Do your blood test/ }).press('Enter');
  await turnPagesTo(page, 'Scan the tube');
  await typeBarcode('123456789012');
  await press('Next');
  await press('Log the time');
  await press('Confirm time');
  await press('Back to my diary');

  await page.getByRole('button', { name: /Blood test done/ }).press('Enter');
  await press('Edit this task');
  await press('Change the barcode');
  await typeBarcode('210987654321');
  await waitForMessage(page, 'Task details updated');

  const [health, sample, corrected] = sent;
  assert.deepEqual(
    [health?.event_type, health?.test_configuration_id, sample?.test_configuration_id, sample?.value],
    ['RETEST_HEALTH_ASSESSMENT_SURVEY', 'erika-test-2', 'erika-test-2', '123456789012'],
  );
  assert.deepEqual(corrected, { ...corrected, ...sample, value: '210987654321' });
});
