import assert from 'node:assert/strict';
import { test } from 'node:test';

import { addWeeks } from 'date-fns';
import type { Page } from 'playwright-core';

import { openApp, type RunningApp } from './support/app.ts';
import { waitForMessage } from './support/messages.ts';
import { signIn } from './support/sign-in.ts';
import { tapTwice } from './support/tap-twice.ts';

const improveTab = (page: Page) => page.getByRole('tab', { name: 'Improve' });

/** Returns a button on the current page. The pages beside it are inert. */
const inView = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).and(page.locator(':not([inert] *)')).last();

const press = (page: Page, name: string) => inView(page, name).click();

const sayYes = (page: Page) => press(page, 'Yes');

/** The pages of a check-in after the coach's greeting, and what to choose on each. */
const checkinPages: { text: string; choose?: (page: Page) => Promise<void> }[] = [
  { text: 'How did you do on your focus areas from last week?', choose: sayYes },
  { text: "Here's what went well and what could be improved." },
  { text: 'Now let’s pick your focus' },
  {
    text: 'Pick an option',
    choose: (page) => page.getByRole('radio', { name: 'Maintain' }).click(),
  },
  { text: 'Here are suggestions of what to focus on this week.', choose: sayYes },
  { text: 'You selected 1 suggestion' },
];

const waitForScreen = (page: Page, name: string) =>
  page.waitForFunction(`journeyHandle.navigationRef.getCurrentRoute()?.name === '${name}'`);

async function openCheckin({ page, origin }: RunningApp) {
  await page.goto(`${origin}/mobile-app/start-checkin`);
  await tapTwice(inView(page, "View last week's highlights"));
}

/**
 * Waits for the page with this title, then leaves it with "Next". Without a title, waits for the coach's
 * page.
 */
async function leave(page: Page, title?: string) {
  const heading = title
    ? page.getByRole('heading', { name: title })
    : page.getByText('Now let’s pick your focus');
  await heading.and(page.locator(':not([inert] *)')).waitFor();
  await tapTwice(inView(page, 'Next'));
}

/** Goes through the second half of the check-in, up to its last button. */
async function planWeekAhead(page: Page) {
  await leave(page);
  await page.getByRole('radio', { name: 'Maintain' }).click();
  await leave(page, 'Set your Diet Score Target');
  await sayYes(page);
  await leave(page, 'Select your focus areas');
}

test('a link opens the weekly check-in, and the new target appears on the Improve tab', async (t) => {
  const app = await openApp(t, { locale: 'en-GB' });
  const { page, control } = app;
  await signIn(page, 'rosa@kiv.test');
  await improveTab(page).waitFor();

  // The answers about last week are saved when the member leaves that page. All others are saved with the last
  // button.
  await openCheckin(app);
  await sayYes(page);
  await leave(page, "Last week's focus");
  await page.getByRole('heading', { name: "Last week's diet" }).waitFor();
  await page.reload();
  await improveTab(page).waitFor();
  await openCheckin(app);
  await leave(page, "Last week's focus");
  await leave(page, "Last week's diet");
  await planWeekAhead(page);
  await control({ fault: 'offline', path: '/app/checkin/', times: 1 });
  await press(page, 'Confirm');
  await waitForMessage(page, 'Network error');
  await press(page, 'Confirm');
  await page.getByText('This is your 2nd check in. Great work.').waitFor();

  await page.getByRole('button', { name: 'Plan now' }).click();
  await page.getByText(/^Choose your meals in a couple of minutes/).waitFor();
  await page.getByText('This is your 2nd check in. Great work.').waitFor({ state: 'detached' });
  await page.goBack();
  await improveTab(page).click();
  await page.getByText('Weekly target').waitFor();

  // A message of the coach also has a link to the check-in.
  await page.getByTestId('Community-tab-bar-button').click();
  await page.getByText('Community Group').last().click();
  const opening = page.context().waitForEvent('page');
  await page.getByRole('link', { name: 'check-in' }).click();
  const linked = await opening;
  await linked.getByText("You've already checked in this week").waitFor();
  await improveTab(linked).waitFor();
});

test('the first check-in reviews the initial diet, and a check-in without meals still sets a target', async (t) => {
  const app = await openApp(t, { locale: 'en-GB' });
  const { page, control } = app;
  // Mona got her results the day before.
  await control({ member: 'mona', study_day: 17 });
  await signIn(page, 'mona@kiv.test');
  await improveTab(page).waitFor();
  await openCheckin(app);
  await page.getByText(/^Your initial diet score is/).waitFor();
  await leave(page, 'Your Diet Assessment');
  await planWeekAhead(page);
  await press(page, 'Confirm');
  await page.getByText('Nice work! This is your 1st ever check-in').waitFor();
  await page.getByRole('button', { name: 'Maybe later' }).click();
  await page.getByRole('button', { name: 'See it now' }).click();
  await page.getByText('A good week starts with').waitFor();

  const inTwoWeeks = addWeeks(new Date(), 2);
  await control({ time: inTwoWeeks.toISOString() });
  await page.clock.install({ time: inTwoWeeks });
  await openCheckin(app);
  await page.getByText('Looks like you didn’t log any meals').waitFor();
  await leave(page, "Last week's diet");
  await planWeekAhead(page);
  await press(page, 'Confirm');
  await page.getByText('This is your 2nd check in. Great work.').waitFor();
  await page.getByRole('button', { name: 'Maybe later' }).click();
  await improveTab(page).click();
  await page.getByText('Weekly target').waitFor();
});

test('a check-in keeps its answers when the member turns back, and is confirmed only once, at the end', async (t) => {
  const app = await openApp(t, { locale: 'en-GB' });
  const { page, control } = app;
  const confirmed: string[] = [];
  page.on('request', (request) => {
    if (request.method() !== 'GET' && request.url().includes('/app/checkin/')) confirmed.push(request.url());
  });
  const seen = (text: string | RegExp) =>
    page.getByText(text).and(page.locator(':not([inert] *)')).first().waitFor();
  const turnTo = async (last: number) => {
    for (const { text, choose } of checkinPages.slice(0, last)) {
      await seen(text);
      if (choose) await choose(page);
      // Needs a real click. Without one, the browser's back button would leave the app instead of turning
      // back.
      await inView(page, 'Next').click();
    }
    await seen(checkinPages[last]!.text);
  };
  await signIn(page, 'rosa@kiv.test');
  await improveTab(page).waitFor();

  for (const left of checkinPages.keys()) {
    await openCheckin(app);
    await turnTo(left);
    await page.reload();
    await improveTab(page).waitFor();
  }
  await openCheckin(app);
  await turnTo(2);
  for (const { text } of checkinPages.slice(0, 2).reverse()) {
    await page.goBack();
    await seen(text);
  }
  await inView(page, 'Yes').and(page.locator('[aria-pressed=true]')).waitFor();
  await page.goBack();
  await seen(/start by reviewing/);
  await page.goBack();
  await improveTab(page).waitFor();
  assert.deepEqual(confirmed, []);

  await control({ fault: 'slow', path: '/app/' });
  await openCheckin(app);
  await turnTo(checkinPages.length - 1);
  await inView(page, 'Confirm').dblclick();
  await page.getByText('This is your 2nd check in. Great work.').waitFor();
  assert.equal(confirmed.length, 1);
});

test('a member can look through weeks and months, and see which foods made the difference', async (t) => {
  const { page, control } = await openApp(t, { locale: 'en-GB' });
  await control({ member: 'rosa', study_day: 120 });
  await signIn(page, 'rosa@kiv.test');
  await improveTab(page).click();
  await page.getByText('This week').waitFor();
  const label = page.locator('[aria-live=polite]').filter({ hasText: / - /, visible: true });

  // Opens a food from a week's advice, and returns to the same place.
  const advice = inView(page, /^Ultra-processed foods/);
  await advice.hover();
  await page.mouse.wheel(-390, 0);
  await label.waitFor();
  const lastWeek = await label.textContent();
  await page.waitForTimeout(500);
  await page.mouse.wheel(0, 300);
  await page.waitForTimeout(500);
  // In some weeks there is more content above the advice, so that it may be out of view.
  await advice.scrollIntoViewIfNeeded();
  const place = (await advice.boundingBox())?.y;
  await advice.click();
  await page.getByText('See all sources').click();
  const sources = page.getByText('Your ultra-processed food sources');
  await sources.waitFor();
  await inView(page, /of total energy intake/).click();
  await waitForScreen(page, 'FoodDetails');
  for (const screen of ['ImproveFoodSourcesDetail', 'AdviceDetail', 'ImproveScreen']) {
    await page.goBack();
    await waitForScreen(page, screen);
  }
  await sources.waitFor({ state: 'detached' });
  assert.equal(await label.textContent(), lastWeek);
  assert.equal((await advice.boundingBox())?.y, place);

  const earlier = page.getByRole('button', { name: 'Earlier week' });
  while ((await earlier.getAttribute('aria-disabled')) !== 'true') {
    const week = (await label.textContent()) ?? '';
    await earlier.click();
    await label.filter({ hasNotText: week }).waitFor();
  }

  await page.getByRole('button', { name: 'Monthly trend' }).click();
  await inView(page, 'Earlier month').click();
  await page.getByText('Looks like you didn’t log enough meals').first().waitFor();
  await page.getByRole('button', { name: 'Weekly report' }).click();
  await page.getByText('This week').waitFor();
});

test('in a wide window the diary and the report open on this week', async (t) => {
  const { page } = await openApp(t, { viewport: { width: 1280, height: 800 } });
  await signIn(page, 'rosa@kiv.test');
  await improveTab(page).click();
  await inView(page, 'Earlier week').waitFor();
  await page.getByText('This week').waitFor();

  await page.getByRole('tab', { name: 'Diary' }).click();
  const days = page.getByTestId('day-picker');
  const today = new Date().toLocaleDateString('en-GB', { weekday: 'long', day: 'numeric', month: 'long' });
  const { x } = (await days.getByRole('button', { name: today }).boundingBox())!;
  const strip = (await days.boundingBox())!;
  assert.ok(x >= strip.x && x < strip.x + strip.width, 'Today is outside the visible part of the day picker');
});
