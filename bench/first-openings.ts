import type { Locator } from 'playwright-core';

import { openApp } from '../e2e/support/app.ts';
import { signIn } from '../e2e/support/sign-in.ts';
import { slowDown, timePressed } from '../e2e/support/slow-phone.ts';
import { median, type Figure } from './figures.ts';
import { watchForElement } from './photo.ts';
import { visit } from './visit.ts';

const ROUNDS = 7;
/** Time until the app is idle after it has shown its first screen. */
const REST_MS = 4000;

/**
 * Returns the time from a press on `control` until `content` is visible, in milliseconds. Reloads the app before
 * each press, because the code of a screen only loads once.
 */
async function timeFirstOpening(control: Locator, content: string): Promise<number> {
  const page = control.page();
  const times = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    await page.reload();
    await control.waitFor();
    await page.waitForTimeout(REST_MS);
    times.push(await timePressed(control, await watchForElement(page, content)));
  }
  return median(times);
}

/** Measures how soon a tab and another screen show their content when they open for the first time. */
export const measureFirstOpenings = () =>
  visit(async (scope): Promise<Figure[]> => {
    const { page } = await openApp(scope);
    await signIn(page, 'frank@kiv.test');
    await page.getByTestId('log-button').waitFor();
    await slowDown(page);
    const tab = page.getByRole('button', { name: 'Profile tab' });
    const plants = page.getByRole('button', { name: /^Plants this week/ });
    return [
      {
        name: 'a tab',
        value: await timeFirstOpening(tab, '[data-testid="button-log-out"]'),
        goal: 100,
        unit: 'ms',
      },
      {
        name: 'the plants of the week',
        value: await timeFirstOpening(plants, '[aria-label^="Plant diversity"]'),
        goal: 300,
        unit: 'ms',
      },
    ];
  });
