import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { leaveAndReturn, openApp } from './support/app.ts';
import { signIn } from './support/sign-in.ts';

/** Makes the splash screen throw when it renders, as long as the global variable `isBroken` is true. */
async function breakSplash(page: Page) {
  const text = /(['"])freemium-splash-screen\.title\1/;
  await page.route('**/FreemiumSplashScreen-*.js', async (route) => {
    const response = await route.fetch();
    const code = await response.text();
    assert.match(code, text);
    const body = code.replace(text, '(globalThis.isBroken ? null.broken : $&)');
    await route.fulfill({ contentType: 'text/javascript', body });
  });
  // The page preloads the splash screen, and may have the original already.
  await page.reload();
  await page.evaluate('isBroken = true');
}

for (const { name, next } of [
  { name: 'Restart', next: 'Any second now..' },
  { name: 'Log out', next: 'Start for free' },
]) {
  test(`a screen that crashes is replaced by a page with "${name}"`, async (t) => {
    const { page } = await openApp(t);
    await breakSplash(page);
    await page.getByTestId('button-start-for-free').click();
    await page.getByText('Sorry, something went wrong').waitFor();
    await page.evaluate('isBroken = false');
    await page.getByRole('button', { name }).click();
    await page.getByText(next).waitFor();
  });
}

test('an incident is shown until the member dismisses it, and again when it is updated', async (t) => {
  const { page, control } = await openApp(t);
  await page.getByTestId('button-start-for-free').waitFor();
  const banner = page.getByTestId('ongoing-incident-banner');
  assert.equal(await banner.count(), 0);

  await control({ incident: 'Meals are slow', message: 'We are on it.' });
  await leaveAndReturn(page);
  await page.getByText(/^Update .+ ago: We are on it\.$/).waitFor();
  // The banner must not cover the controls at the top of the screen.
  await page.getByTestId('button-login').click({ trial: true });
  await page.getByTestId('close-button').click();
  await banner.waitFor({ state: 'detached' });

  await control({ incident: 'Meals are slow', message: 'Nearly done.' });
  await leaveAndReturn(page);
  await page.getByText('Nearly done.').waitFor();
});

test('a browser tab that is older than the app can open new screens after "Try again"', async (t) => {
  const { page, origin } = await openApp(t);
  await signIn(page, 'frank@kiv.test');
  const plants = page.getByRole('button', { name: /^Plants this week/ });
  await plants.waitFor();

  // An update that changes only one screen: its old script is gone, and the page names the new one.
  const oldScript = '**/PlantsCounterScreen-*.js';
  await page.route(oldScript, (route) => route.fulfill({ status: 404 }));
  await page.route(`${origin}/`, async (route) => {
    const response = await route.fetch();
    const body = (await response.text()).replace('const pieces', '/* New */ $&');
    if (route.request().isNavigationRequest()) await page.unroute(oldScript);
    await route.fulfill({ response, body });
  });
  await plants.click();
  await page.getByRole('button', { name: 'Try again' }).click();
  await plants.click();
  await page.getByText('different plants').waitFor();
});
