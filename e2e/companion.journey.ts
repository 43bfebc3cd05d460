import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { openApp } from './support/app.ts';
import { waitUntilStill } from './support/wait-until-still.ts';
import { buttonInView } from './support/in-view.ts';
import { signIn } from './support/sign-in.ts';

const card = (page: Page, name: string) => page.getByTestId(name);
const goBack = (page: Page) => buttonInView(page, 'Go back').click();
const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();
const form = (page: Page) => page.frameLocator('iframe').getByRole('button', { name: 'Done' });

/** Returns the position of each video that is playing, in seconds. */
const playing = (page: Page) =>
  page
    .locator('video')
    .evaluateAll((films) =>
      (films as HTMLVideoElement[]).filter(({ paused }) => !paused).map(({ currentTime }) => currentTime),
    );

test('a lesson and a meal count for today, even if the diary shows another day', async (t) => {
  const { page } = await openApp(t);
  await signIn(page, 'hanna@kiv.test');
  await openTab(page, 'Diary');
  const yesterday = String(new Date().getDate() - 1);
  await page.getByText(yesterday, { exact: true }).filter({ visible: true }).first().click();
  await openTab(page, 'Home');

  const lesson = card(page, 'LESSONS').getByText('Welcome to KIV 201');
  await lesson.click();
  await form(page).click();
  await lesson.waitFor({ state: 'detached' });

  await buttonInView(page, 'Log').click();
  await buttonInView(page, 'Search foods and recipes').click();
  await page.getByRole('textbox').filter({ visible: true }).last().fill('banana');
  await page
    .getByRole('button')
    .filter({ hasText: /^Banana(?! ?[a-z])/, visible: true })
    .last()
    .click();
  await buttonInView(page, 'Save quantity').click();
  await page.getByTestId('add-meal-sticky-cta').click();
  await buttonInView(page, 'Got it').click();
  await openTab(page, 'Home');
  await page.getByText('1 meal logged').waitFor();
  await page.reload();
  await page.getByText('1 meal logged').waitFor();
  assert.match(await card(page, 'DAY_SCORE').innerText(), /\d+\s*Day score/);
  assert.equal(await lesson.count(), 0);
});

test('the mouse wheel scrolls the Home tab to its last card', async (t) => {
  const { page } = await openApp(t, { hasTouch: false, isMobile: false });
  await signIn(page, 'rosa@kiv.test');
  await card(page, 'DAY_SCORE').hover();
  const last = card(page, 'PLENTA_BANNER');
  for (let turns = 0; turns < 40 && (await last.count()) === 0; turns += 1) {
    await page.mouse.wheel(0, 200);
    await page.waitForTimeout(60);
  }
  assert.equal(await last.count(), 1);
});

test('hearts match on all screens, and a video continues in full screen and leads to its recipe', async (t) => {
  const { page, control } = await openApp(t);
  await control({ home_cards: 'BREAKFAST_RECIPES,RECIPE_VIDEOS' });
  await signIn(page, 'hanna@kiv.test');
  const rail = card(page, 'BREAKFAST_RECIPES');
  const heart = rail.getByRole('button', { name: /^Add .* to my recipes$/ }).first();
  const name = /^Add (.*) to my recipes$/.exec((await heart.getAttribute('aria-label')) ?? '')?.[1] ?? '';
  await heart.click();
  await page.getByText('Added to my recipes').waitFor();
  const isAddMealFree = await page.getByTestId('add-meal-fab').evaluate((fab) => {
    const { x, y, width, height } = fab.getBoundingClientRect();
    return fab.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  });
  assert.ok(isAddMealFree, 'The message covers the button that adds a meal');
  await rail.getByText(name).click();
  await buttonInView(page, 'Remove from favorites').click();
  await goBack(page);
  await rail.getByRole('button', { name: `Add ${name} to my recipes`, exact: true }).waitFor();

  await card(page, 'RECIPE_VIDEOS').getByText('Overnight oats').scrollIntoViewIfNeeded();
  await page.waitForFunction(() =>
    [...document.querySelectorAll('video')].some(({ currentTime }) => currentTime > 1),
  );
  assert.equal((await playing(page)).length, 1);
  await card(page, 'RECIPE_VIDEOS').getByRole('button', { name: 'Overnight oats' }).click();
  await page.getByTestId('video-player').waitFor();
  const [position = 0, ...others] = await playing(page);
  assert.deepEqual(others, []);
  assert.ok(position >= 1, `The video restarted, at ${position} s`);
  await buttonInView(page, /^Overnight oats with berries/).click();
  await page.getByText('About this recipe').waitFor();
  assert.deepEqual(await playing(page), []);
  await goBack(page);
  await buttonInView(page, 'Close').click();
  await page.waitForFunction(() => [...document.querySelectorAll('video')].some(({ paused }) => !paused));
});

test('going back from a card leads to the same place in the list', async (t) => {
  const { page, control } = await openApp(t);
  const names = [
    'BLOOD_SUGAR_EXPERIMENTS',
    'COMMUNITY_GROUPS_BANNER',
    'KIV_PODCASTS',
    'ACADEMY_ARTICLES',
    'PLENTA_BANNER',
  ];
  await control({ home_cards: names.join() });
  await signIn(page, 'hanna@kiv.test');
  await card(page, 'BLOOD_SUGAR_EXPERIMENTS').getByText('Combine your foods').click();
  await form(page).waitFor();
  await goBack(page);
  await page.getByText('Leave', { exact: true }).click();

  await card(page, 'ACADEMY_ARTICLES').getByText('Thirty plants a week').click();
  await page.frameLocator('iframe').getByText('Each kind of plant').waitFor();
  await goBack(page);

  const episode = card(page, 'KIV_PODCASTS').getByText('Watch now').first();
  // Until the article has closed, it covers the card. A click would then scroll the list first.
  await waitUntilStill(page);
  await episode.scrollIntoViewIfNeeded();
  const place = await episode.boundingBox();
  await episode.click();
  await buttonInView(page, 'View full episode').click();
  await page.frameLocator('iframe').getByText('It’s the part of a plant').waitFor();
  await goBack(page);
  await buttonInView(page, 'Close').click();
  await page.getByTestId('video-player').waitFor({ state: 'detached' });
  assert.deepEqual(await episode.boundingBox(), place);

  // Once the banner was pressed, it is missing at the next visit.
  await control({ home_cards: 'usual' });
  await card(page, 'COMMUNITY_GROUPS_BANNER').getByText('Explore KIV Clubs').click();
  await openTab(page, 'Home');
  await card(page, 'DAY_SCORE').waitFor();
  await card(page, 'COMMUNITY_GROUPS_BANNER').waitFor({ state: 'detached' });
});

test('a programme that couldn’t be started can be tried again, and the Home tab works without services', async (t) => {
  const { page, control, cutServices, restoreServices } = await openApp(t);
  await signIn(page, 'ines@kiv.test');
  await buttonInView(page, 'Start now').waitFor();
  await control({ fault: '500', path: 'enroll', times: 1 });
  await buttonInView(page, 'Start now').click();
  await page.getByText('You haven’t been enrolled yet').waitFor();
  await buttonInView(page, 'OK').click();
  await buttonInView(page, 'Start now').click();
  await page.getByTestId('video-player').waitFor();

  await cutServices();
  await page.reload();
  await page.getByText(/^Good .*, Ines!$/).waitFor();
  await restoreServices();
  await openTab(page, 'Diary');
  await openTab(page, 'Home');
  await card(page, 'KIV_FOUNDATIONS_PROGRAM_STARTED').getByText('What your scores mean').waitFor();
});
