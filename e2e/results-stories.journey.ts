import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { openApp } from './support/app.ts';
import { textInView } from './support/in-view.ts';
import { waitForMessage } from './support/messages.ts';
import { signIn } from './support/sign-in.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();

test('a blood sugar result counts as explored after its video and all its pages', async (t) => {
  const height = 640;
  const { page } = await openApp(t, { viewport: { width: 360, height } });
  await signIn(page, 'rosa@kiv.test');
  await button(page, 'Profile').click();
  await page.getByText('0 of 4 explored').waitFor();
  await button(page, /Blood sugar control/).dblclick();
  // If a video doesn't load, the member can try again.
  await page.route('**/*.mp4', (route) => route.abort());
  await button(page, 'See my result').click();
  await waitForMessage(page, 'Network error');
  await page.unroute('**/*.mp4');
  await button(page, 'Play video').click();
  await page.waitForFunction(() =>
    [...document.querySelectorAll('video')].some(({ currentTime }) => currentTime > 0),
  );
  await button(page, 'Continue').click();
  await textInView(page, /^Your blood sugar control is/).waitFor();

  const next = button(page, 'Next page');
  await next.click();
  await textInView(page, 'Let’s make sense of your result').waitFor();
  // The first press shows the factors on the same page. The next press turns the page.
  await next.click();
  await textInView(page, /The next pages list those/).waitFor();
  for (const title of ['Factors outside your control', 'Factors you have', 'Factors within your control']) {
    await next.click();
    await textInView(page, title).waitFor();
  }
  await textInView(page, '8 hours').waitFor();
  // However long the last page is, its button stays in view.
  const place = await button(page, 'Complete').boundingBox();
  assert.ok(place && place.y + place.height <= height);
  await button(page, 'Complete').click();
  await page.getByText('1 of 4 explored').waitFor();
});

test('the results of a second gut test have videos, a tab for each test, bacteria to sort, and helpful foods', async (t) => {
  const { page } = await openApp(t);
  await signIn(page, 'hanna@kiv.test');
  await button(page, 'Profile').click();
  await button(page, /Gut microbiome score.*New results/).click();
  await button(page, 'Close').click();
  await page.getByText('These videos will help you').waitFor();
  await button(page, 'Skip video').click();

  const [first, second] = [page.getByRole('tab').nth(0), page.getByRole('tab').nth(1)];
  await page.getByRole('tab', { selected: true }).and(second).waitFor();
  await page.getByText('from last test').first().waitFor();
  await first.click();
  await page.getByText('Changes over time will appear here').first().waitFor();
  await second.click();

  await button(page, /^Your 'bad' bacteria/).dblclick();
  await page.getByRole('tab', { name: 'Bad bacteria', selected: true }).waitFor();
  await button(page, 'High to low').click();
  await button(page, 'Quantity').click();
  await button(page, 'Alphabetical').click();
  await button(page, 'A-Z').waitFor();
  await page.getByRole('tab', { name: 'Good bacteria' }).click();
  await button(page, 'A-Z').click();
  await button(page, 'Z-A').waitFor();

  await page.goBack();
  await button(page, 'Your Gut Boosters').click();
  await page.getByText('Gut Boosters', { exact: true }).waitFor();
});
