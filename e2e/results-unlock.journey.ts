import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { leaveAndReturn, openApp } from './support/app.ts';
import { waitUntilStill } from './support/wait-until-still.ts';
import { textInView } from './support/in-view.ts';
import { waitForMessage } from './support/messages.ts';
import { signIn } from './support/sign-in.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();

/**
 * Opens the story on the Home tab, checks that its pages have these titles, and unlocks the results in the
 * profile.
 */
async function unlock(page: Page, titles: string[]) {
  await button(page, 'View results').dblclick();
  for (const title of titles) {
    await button(page, 'Next page').click();
    await textInView(page, title).waitFor();
  }
  await button(page, 'Unlock my results').click();
  await button(page, 'View my results').dblclick();
  await page.getByText('My results', { exact: true }).waitFor();
}

test('each group of results is unlocked once, when it arrives', async (t) => {
  const { page, control } = await openApp(t);
  await control({ member: 'wanda', study_day: 20 });
  await signIn(page, 'wanda@kiv.test');
  await unlock(page, ['Your gut microbiome results are on their way', 'You’re not in this alone']);
  await page.getByText('0 of 3 explored').waitFor();

  await button(page, 'Back').click();
  await page.getByText('Your results are unlocked!').waitFor();
  await button(page, 'Continue').click();
  await page.getByText('Your results live in your profile').waitFor();
  await button(page, 'Got it').click();

  await control({ member: 'wanda', study_day: 40 });
  await leaveAndReturn(page);
  await page.getByText('Your gut microbiome results are').waitFor();
  await unlock(page, ['Your scores are more precise now', 'Improve your gut health']);
  await page.getByText('0 of 4 explored').waitFor();
  await button(page, 'Back').click();
  await page.getByText('Your gut results are unlocked!').waitFor();
  await button(page, 'Continue').click();

  // The hint that results are in the profile appears only once.
  const dayScore = page.getByText('Log meals to track your day score');
  await dayScore.waitFor();
  await page.waitForTimeout(1500);
  assert.equal(await page.getByText('Your results live in your profile').count(), 0);
  await page.reload();
  await dayScore.waitFor();
  assert.equal(await page.getByText('View results').count(), 0);
});

test('a corrected sleep time also changes on the page of factors', async (t) => {
  const { page } = await openApp(t);
  await signIn(page, 'rosa@kiv.test');
  await button(page, 'Profile').click();
  await button(page, /Blood sugar control/).click();
  await button(page, 'See my result').click();
  await button(page, 'Continue').click();
  await textInView(page, /^Your blood sugar control is/).waitFor();
  const next = button(page, 'Next page');
  await next.click();
  await textInView(page, /^Your blood sugar control is about/).waitFor();
  await next.click();
  for (const title of [
    /The next pages list those/,
    'Factors outside your control',
    'Factors you have',
    'within your control',
  ]) {
    await textInView(page, title).waitFor();
    if (title !== 'within your control') await next.click();
  }
  await button(page, /^Sleep: 8 hours/).click();

  await button(page, 'Edit').click();
  await button(page, /Wake up.*06:45/).click();
  await page.getByRole('spinbutton', { name: 'Hour' }).press('ArrowUp');
  await button(page, 'Done').click();
  await button(page, 'Update my information').click();
  await waitForMessage(page, 'Your information has been updated');
  await page.getByText('7 hours and 15 minutes').waitFor();
  await button(page, 'Close').dblclick();
  await button(page, /^Sleep: 7 hours 15 min/).waitFor();
});

test('a meal of the test period can be opened, and added to the favourites', async (t) => {
  const { page } = await openApp(t);
  await signIn(page, 'rosa@kiv.test');
  await button(page, 'Profile').click();
  await button(page, /Diet assessment/).click();
  await button(page, 'Let’s go').click();
  await textInView(page, 'Your Diet Score').waitFor();
  const meal = button(page, /^Yogurt with berries/);
  await button(page, 'Next page').click();
  await textInView(page, 'Every meal has a personal score').waitFor();
  await button(page, 'Next page').click();
  // The hint appears after a few seconds on this page, and covers the meals.
  const hint = page.getByText('See something you like?');
  await hint.waitFor();
  await button(page, 'Got it').click();
  await hint.waitFor({ state: 'detached' });

  await meal.click();
  await button(page, 'Update Breakfast').waitFor();
  await page.goBack();
  await textInView(page, 'Your breakfasts').waitFor();
  await waitUntilStill(page);
  await button(page, 'Add to favorites').click();
  await waitForMessage(page, 'Added to my recipes');

  await button(page, 'Next page').click();
  await button(page, 'Complete').dblclick();
  await page.getByText('1 of 4 explored').waitFor();
});
