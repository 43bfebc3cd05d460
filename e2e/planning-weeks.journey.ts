import { test } from 'node:test';

import { getPlanStartDate } from '~/utils/weeks';

import { openPlanner } from './support/planner.ts';

const nextWeek = getPlanStartDate(1);

test('a week’s plan can be repeated in the next week', async (t) => {
  const { open, button, text, plan, keeps } = await openPlanner(t);
  await plan(['three-bean-chilli', 'red-lentil-soup-with-lemon']);
  await open('Plan');
  await button('Got it').click();
  await button('Next week').click();
  await button('Repeat this week’s plan').click();
  await text('Your plan is ready').waitFor();
  await text('Three-bean chili').waitFor();
  await keeps(['1 × Three-bean chilli, DINNER', '1 × Red lentil soup with lemon, DINNER'], nextWeek);
});

test('a week can be planned with saved recipes, and the member chooses a meal for each', async (t) => {
  const { page, ask, open, button, keeps } = await openPlanner(t);
  await ask('/recipes/three-bean-chilli/favourite', 'POST');
  await ask('/recipes/red-cabbage-slaw/favourite', 'POST');
  await open('Plan', { weekOffset: 1 });
  await button('Got it').click();
  await button('Plan the week').click();
  await page.getByRole('checkbox', { name: 'Add to plan: Three-bean chilli' }).click();
  await button('Dinner').click();
  await page.getByLabel('Lunch').click();
  await button('Save').click();
  await button('Lunch').waitFor();
  await button('Continue').click();
  await keeps(['1 × Three-bean chilli, LUNCH'], nextWeek);
});

for (const { zone, lastMinute } of [
  { zone: 'Asia/Tokyo', lastMinute: '2027-03-07T14:59:00Z' },
  { zone: 'America/Los_Angeles', lastMinute: '2027-03-08T07:59:00Z' },
])
  test(`a week of the plan ends after Sunday in ${zone}`, async (t) => {
    const { page, control, restart, open, button, text, keeps } = await openPlanner(t, { timezoneId: zone });
    const goTo = async (time: Date) => {
      await control({ time: time.toISOString() });
      await page.clock.setSystemTime(time);
      await restart();
    };
    const planThisWeek = async () => {
      await open('Plan');
      await button('Got it').click();
      await button('Plan the week').click();
      await button('Continue').click();
      await text('Your plan is empty').waitFor();
    };
    const sunday = new Date(lastMinute);
    await page.clock.install();
    await goTo(sunday);
    await planThisWeek();
    await keeps([], '2027-03-01');

    await goTo(new Date(sunday.getTime() + 2 * 60_000));
    await open('Plan');
    await button('Previous week').click();
    await text('01 - 07 Mar').waitFor();
    await text('Your plan is empty').waitFor();
    await button('Next week').click();
    await button('Plan the week').click();
    await button('Continue').click();
    await text('Your plan is empty').waitFor();
    await keeps([], '2027-03-08');
  });
