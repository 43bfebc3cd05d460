import { test } from 'node:test';

import { participantEvents } from '../backend/kept/participant-events.ts';
import { kitOf } from '../backend/rules/test-programme/testing-cycles.ts';
import { openApp } from './support/app.ts';
import { waitForMessage } from './support/messages.ts';
import { signIn } from './support/sign-in.ts';
import { tapTwice } from './support/tap-twice.ts';

test('each survey appears at its time, and again until the member has answered it', async (t) => {
  const { page, control } = await openApp(t);
  const start = new Date('2027-03-10T10:00:00Z').getTime();
  const goToDay = async (day: number) => {
    const time = new Date(start + day * 86_400_000).toISOString();
    await control({ time });
    await page.clock.setSystemTime(time);
    await page.reload();
  };
  const openTab = (name: string) => page.getByRole('tab', { name }).click();
  const question = (text: string) => page.getByRole('dialog').getByText(text);
  const answer = async (score: number) => {
    await page.getByRole('radio', { name: String(score), exact: true }).click();
    await tapTwice(page.getByRole('button', { name: 'Submit' }));
  };

  await page.clock.install({ time: start });
  await control({ time: new Date(start).toISOString() });
  await control({ member: 'paula', study_day: 8, results_on_day: 20 });
  await page.reload();
  await signIn(page, 'paula@kiv.test');
  await openTab('Diary');
  await question('How satisfied are you').waitFor();
  await page.keyboard.press('Escape');
  await goToDay(6.1);
  await openTab('Diary');
  await answer(7);
  await waitForMessage(page, 'Thank you for your feedback.');

  // The later surveys count their days from the member's first visit after the results arrived.
  await control({ home_cards: 'REFER_FRIENDS' });
  await goToDay(14);
  const nothingDue = page.getByText('Share discount');
  await nothingDue.waitFor();
  await goToDay(21.1);
  const insights = page.getByText('Have you received your insights reports?');
  await insights.click();
  await question('How likely are you').waitFor();
  await page.keyboard.press('Escape');
  await question('How likely are you').waitFor({ state: 'detached' });
  await insights.click();
  await answer(9);
  await nothingDue.waitFor();
  await goToDay(43.1);
  const later = page.getByText('Tap to let us know');
  await later.click();
  await answer(4);
  await question('What changes').waitFor();
  await page.getByRole('button', { name: 'Submit' }).click();
  await goToDay(92.1);
  await later.click();
  await answer(10);
  await nothingDue.waitFor();
  await page.reload();
  await nothingDue.waitFor();
});

test('the survey about a retest appears the day after the sample was returned', async (t) => {
  const yesterday = new Date(Date.now() - 86_400_000).toISOString();
  const { page } = await openApp(t, {
    addData: (database) =>
      participantEvents(database).save({
        id: 'returned',
        username: 'greta',
        event_type: 'RETURN_STOOL_SAMPLE',
        level: 0,
        measured_at: yesterday,
        measured_at_tz: 'UTC',
        test_configuration_id: kitOf('greta', 2).configId,
        created_at: yesterday,
      }),
  });
  await signIn(page, 'greta@kiv.test');
  await page.getByRole('tab', { name: 'Diary' }).click();
  await page.getByText('How satisfied are you with your gut health retest experience so far?').waitFor();
  await page.getByRole('radio', { name: '8', exact: true }).click();
  await page.getByRole('button', { name: 'Submit' }).click();
  await waitForMessage(page, 'Thank you for your feedback.');
});
