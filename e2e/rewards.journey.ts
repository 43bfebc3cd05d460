import assert from 'node:assert/strict';
import { test, type TestContext } from 'node:test';

import type { BrowserContextOptions, Page } from 'playwright-core';

import { openApp } from './support/app.ts';
import { fakeCamera } from './support/fake-camera.ts';
import { signIn } from './support/sign-in.ts';

async function openHome(t: TestContext, member: string, options: BrowserContextOptions = {}) {
  const camera = fakeCamera(t);
  await camera.showMeal('stir-fry');
  const app = await openApp(t, { ...options, browserArguments: camera.browserArguments });
  await signIn(app.page, `${member}@kiv.test`);
  await homeTab(app.page).waitFor();
  return app;
}

const homeTab = (page: Page) => page.getByRole('button', { name: 'Home tab' });
const shows = (page: Page, label: string) => page.getByRole('button', { name: label, exact: true }).waitFor();
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

async function logMeal(page: Page) {
  await page.getByTestId('log-button').click();
  await page.getByTestId('shutter-button').click();
  await press(page, 'Log meal');
}

/** From the cards to the jar; tells how many beans the meal earned. */
async function collectBeans(page: Page): Promise<number> {
  await press(page, 'Continue');
  const title = await page.getByText(/You collected\s+\d+ beans/).innerText();
  return Number(/\d+/.exec(title)?.[0]);
}

test('the first meal of the day makes the streak grow, and every meal the balance', async (t) => {
  const { page } = await openHome(t, 'fiona');
  await logMeal(page);
  const first = await collectBeans(page);
  await press(page, 'Continue');
  await page.getByRole('heading', { name: '1 day streak' }).waitFor();
  await press(page, 'See you tomorrow');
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
