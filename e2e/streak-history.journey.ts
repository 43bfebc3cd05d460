import assert from 'node:assert/strict';
import { test } from 'node:test';

import { openApp } from './support/app.ts';
import { fakeCamera } from './support/fake-camera.ts';
import { holdRequests } from './support/hold-requests.ts';
import { logDaysAgo } from './support/log-days-ago.ts';
import { signIn } from './support/sign-in.ts';

// In the US, the clocks went forward in the night before Sunday, 14 March.
const NOW = '2027-03-15T18:30:00-07:00';
const ZONE = 'America/Los_Angeles';

test('a missed day can be repaired before midnight, and each day shows its own meals', async (t) => {
  const camera = fakeCamera(t);
  await camera.showMeal('stir-fry');
  const app = await openApp(t, { browserArguments: camera.browserArguments, timezoneId: ZONE });
  const { page } = app;
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
  await app.control({ recognition_pause: 100 });
  await logDaysAgo(app, ZONE, NOW, [2, 3, 8]);
  await page.clock.install({ time: new Date(NOW) });
  await page.reload();
  await signIn(page, 'fiona@kiv.test');

  await page.getByRole('button', { name: /^Mindful eating streak/ }).click();
  await page
    .getByText(/5\s*hours/)
    .first()
    .waitFor();
  await page.getByText('1 repair', { exact: false }).first().click();
  await page.getByTestId('shutter-button').click();
  await press('Log meal');
  await press('Continue');
  await page.getByText(/You collected/).waitFor();
  await press('Continue');
  await page.getByRole('heading', { name: '4 day streak' }).waitFor();
  await press('I’m on a roll');
  // The repaired day is the third in a row, which earns an avocado.
  await page.getByText('for extending your mindfulness streak').waitFor();
  await press('Continue');

  await page.getByRole('button', { name: 'Mindful eating streak: 4.' }).click();
  await page.getByText('Today', { exact: true }).waitFor();
  assert.equal(await page.getByText(/hours/).count(), 0);

  const dayBefore = page.getByRole('button', { name: 'Previous day' });
  const dayAfter = page.getByRole('button', { name: 'Next day' });
  const days = ['Today', 'Yesterday', 'Sat 13 Mar', 'Fri 12 Mar', 'Thu 11 Mar', 'Wed 10 Mar'].concat([
    'Tue 9 Mar',
    'Mon 8 Mar',
    'Sun 7 Mar',
    'Sat 6 Mar',
    'Fri 5 Mar',
  ]);
  const daysWithMeals = ['Today', 'Sat 13 Mar', 'Fri 12 Mar', 'Sun 7 Mar'];
  const goThrough = async (names: string[], button: typeof dayBefore) => {
    for (const name of names) {
      await button.click();
      await page.getByRole('heading', { name, exact: true }).waitFor();
      await page.getByText(daysWithMeals.includes(name) ? 'Calories' : 'No meals logged').waitFor();
    }
  };
  await goThrough(days.slice(1), dayBefore);
  await goThrough(days.slice(0, -1).toReversed(), dayAfter);
});

test('the “Previous day” button doesn’t move while that day loads', async (t) => {
  const { page } = await openApp(t);
  await signIn(page, 'frank@kiv.test');
  await page.getByRole('button', { name: /^Mindful eating streak/ }).click();
  const dayBefore = page.getByRole('button', { name: 'Previous day' });
  const calories = page.getByText('Calories');
  await dayBefore.click();
  await calories.scrollIntoViewIfNeeded();
  const place = await dayBefore.boundingBox();

  const letGo = await holdRequests(page, /score-meals-with-info/);
  await dayBefore.click();
  await calories.waitFor({ state: 'detached' });
  assert.deepEqual(await dayBefore.boundingBox(), place);
  letGo();
  await calories.waitFor();
});
