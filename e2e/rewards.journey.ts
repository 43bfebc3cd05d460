import assert from 'node:assert/strict';
import { test, type TestContext } from 'node:test';

import type { Page } from 'playwright-core';

import { openApp } from './support/app.ts';
import { fakeCamera } from './support/fake-camera.ts';
import { logDaysAgo } from './support/log-days-ago.ts';
import { signIn } from './support/sign-in.ts';

/** Opens the app with a camera that shows a meal. */
async function open(t: TestContext, timezoneId?: string) {
  const camera = fakeCamera(t);
  await camera.showMeal('stir-fry');
  return openApp(t, { browserArguments: camera.browserArguments, timezoneId });
}

async function openHome(t: TestContext, member: string) {
  const app = await open(t);
  await signIn(app.page, `${member}@kiv.test`);
  return app;
}

const shows = (page: Page, label: string) => page.getByRole('button', { name: label, exact: true }).waitFor();
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

async function logMeal(page: Page) {
  await page.getByTestId('log-button').click();
  await page.getByTestId('shutter-button').click();
  await press(page, 'Log meal');
}

/** Continues from the cards to the jar of beans. Returns how many beans the meal earned. */
async function collectBeans(page: Page): Promise<number> {
  await press(page, 'Continue');
  const title = await page.getByText(/You collected\s+\d+ beans/).innerText();
  return Number(/\d+/.exec(title)?.[0]);
}

test('the first meal of the day extends the streak, and every meal earns beans', async (t) => {
  const { page } = await openHome(t, 'fiona');
  await logMeal(page);
  const first = await collectBeans(page);
  await press(page, 'Continue');
  await page.getByRole('heading', { name: '1 day streak' }).waitFor();
  await press(page, 'I’m in');
  await shows(page, 'Mindful eating streak: 1.');
  await shows(page, `Total beans ${first}.`);

  await page.reload();
  await shows(page, 'Mindful eating streak: 1.');
  await shows(page, `Total beans ${first}.`);

  await logMeal(page);
  const second = await collectBeans(page);
  await press(page, 'Continue');
  await shows(page, `Total beans ${first + second}.`);
  await shows(page, 'Mindful eating streak: 1.');
});

test('a double tap on the offer buys only one level, and the app explains the new benefit', async (t) => {
  const { page } = await openHome(t, 'frank');
  const beans = Number(
    (await page.getByLabel(/^Total beans \d+/).getAttribute('aria-label'))?.match(/\d+/)?.[0],
  );
  await page.getByText('Level up for 50 beans').dblclick();
  // Members can skip the celebration with a tap.
  await page.getByText('You’ve leveled up!').click();
  await page.getByText('You now earn beans for the fiber you eat').waitFor();
  await press(page, 'Continue');
  await page.getByText('High fiber foods').waitFor();
  await press(page, 'Continue');
  await page.getByText('Level:').waitFor();
  await shows(page, `Total beans ${beans - 50}.`);
});

test('a meal is rewarded only once, however the member leaves the celebration', async (t) => {
  const { page, origin, control } = await openHome(t, 'fiona');
  const openLink = () => page.goto(`${origin}/mobile-app/open-screen?screen_name=ReadinessScore`);
  const goHome = () => page.getByRole('button', { name: 'Home tab' }).click();
  const inDays = (days: number) => control({ time: new Date(Date.now() + days * 86_400_000).toISOString() });

  // On the first visit, the Insights tab offers to connect the health store.
  await page.getByTestId('log-button').waitFor();
  await openLink();
  await press(page, 'Continue');
  await press(page, 'Allow all');
  await goHome();

  await logMeal(page);
  let beans = await collectBeans(page);
  await press(page, 'Continue');
  await page.getByText('day streak').waitFor();
  for (const earlier of ['You collected', 'Meal score', 'Key takeaway']) {
    await page.goBack();
    await page.getByText(earlier).last().waitFor();
  }
  await press(page, 'Log meal');
  await press(page, 'Continue');
  await shows(page, `Total beans ${beans}.`);

  for (const [day, leave] of [openLink, () => page.reload()].entries()) {
    await inDays(day + 1);
    await logMeal(page);
    beans += await collectBeans(page);
    await press(page, 'Continue');
    await page.getByText('day streak').waitFor();
    await leave();
    await goHome();
    await shows(page, `Total beans ${beans}.`);
    await shows(page, `Mindful eating streak: ${day + 2}.`);
  }
  await shows(page, 'Total avocados 1.');

  await logMeal(page);
  const perMeal = await collectBeans(page);
  await openLink();
  await goHome();
  await shows(page, `Total beans ${beans + perMeal}.`);
  await logMeal(page);
  await page.getByText('Time well eaten').waitFor();
  await page.reload();
  await shows(page, `Total beans ${beans + 2 * perMeal}.`);
});

const allBefore = (days: number) => Array.from({ length: days }, (_, index) => index + 1);

// In the US, the clocks go forward in the night before Sunday, 14 March.
const days = [
  {
    what: 'a missed day, made good a minute before midnight',
    zone: 'America/Los_Angeles',
    now: '2027-03-14T23:59:00-07:00',
    daysAgo: [2, 3],
    streak: 4,
    week: 'Th Fr Sa Su Mo Tu We',
    logged: 'Thursday, Friday, Sunday',
  },
  {
    what: 'day 1 after two missed days, a minute past midnight',
    zone: 'America/Los_Angeles',
    now: '2027-03-15T00:01:00-07:00',
    daysAgo: [3, 4, 5],
    streak: 1,
    week: 'Mo Tu We Th Fr Sa Su',
    logged: 'Monday',
  },
  {
    what: 'day 7',
    zone: 'Asia/Tokyo',
    now: '2027-03-15T00:01:00+09:00',
    daysAgo: allBefore(6),
    streak: 7,
    week: 'Tu We Th Fr Sa Su Mo',
    logged: 'Tuesday, Wednesday, Thursday, Friday, Saturday, Sunday, Monday',
  },
  {
    what: 'day 12, on the way to day 14',
    zone: 'Asia/Tokyo',
    now: '2027-03-14T23:59:00+09:00',
    daysAgo: allBefore(11),
    streak: 12,
    week: 'We Th Fr Sa Su Mo Tu',
    logged: 'Wednesday, Thursday, Friday, Saturday, Sunday',
  },
  {
    what: 'day 366',
    zone: 'America/Los_Angeles',
    now: '2027-03-14T00:01:00-08:00',
    daysAgo: allBefore(365),
    streak: 366,
    week: 'Th Fr Sa Su Mo Tu We',
    logged: 'Thursday, Friday, Saturday, Sunday',
  },
];

test('the streak calendar uses the days of the member’s own time zone', { concurrency: 3 }, async (t) => {
  await Promise.all(
    days.map(({ what, zone, now, daysAgo, streak, week, logged }) =>
      t.test(`${what}, in ${zone}`, async (t) => {
        const app = await open(t, zone);
        const { page } = app;
        await logDaysAgo(app, zone, now, daysAgo);
        await page.clock.install({ time: new Date(now) });
        await page.reload();
        await signIn(page, 'fiona@kiv.test');

        await logMeal(page);
        await collectBeans(page);
        await press(page, 'Continue');
        await page.getByRole('heading', { name: `${streak} day streak` }).waitFor();
        const calendar = page.getByRole('img', { name: /streak calendar/ });
        assert.equal((await calendar.innerText()).replaceAll(/\s+/g, ' ').trim(), week);
        assert.match((await calendar.getAttribute('aria-label')) ?? '', new RegExp(`on ${logged} this week`));
      }),
    ),
  );
});
