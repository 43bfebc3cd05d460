import type { Page } from 'playwright-core';

import { openApp } from '../e2e/support/app.ts';
import { goTo } from '../e2e/support/go-to.ts';
import { signIn } from '../e2e/support/sign-in.ts';
import { slowDown, timePressed } from '../e2e/support/slow-phone.ts';
import { median, type Figure } from './figures.ts';
import { measureLongestTaskDuring } from './long-tasks.ts';
import { measurePress } from './presses.ts';
import { visit } from './visit.ts';

const TIMES = 7;
/** Time for a screen to open and finish its animations. */
const REST_MS = 2000;
/** Time from the first dot of the reveal until its button has appeared. */
const REVEAL_MS = 8000;

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).and(page.locator(':not([inert] *):not([aria-hidden="true"] *)')).last();

const measureResultScreens = () =>
  visit(async (scope): Promise<Figure[]> => {
    const { page } = await openApp(scope);
    await signIn(page, 'hanna@kiv.test');
    await page.getByRole('tab').first().waitFor();
    await slowDown(page);
    const figures = [];
    for (const [name, route, control] of [
      ['a result is pressed', 'Profile', button(page, /Blood fat control/)],
      ['an arrow of its story', 'BloodFatPlaybackCarousel', button(page, 'Next page')],
      ['a test of the gut', 'YourGutHealth', page.getByRole('tab').first()],
    ] as const) {
      await goTo(page, route);
      await page.waitForTimeout(REST_MS);
      figures.push(await measurePress(name, control));
    }
    return figures;
  });

const measureReveal = () =>
  visit(async (scope): Promise<Figure> => {
    const { page, control } = await openApp(scope);
    await control({ member: 'wanda', study_day: 40 });
    await signIn(page, 'wanda@kiv.test');
    await button(page, 'View results').click();
    await button(page, 'Next page').click();
    await page.waitForTimeout(REST_MS);
    await slowDown(page);
    await button(page, 'Unlock my results').click();
    // Waits until the screen has slid in and shows its first dot.
    await page.waitForTimeout(900);
    return measureLongestTaskDuring('longest task in the reveal', page, () => page.waitForTimeout(REVEAL_MS));
  });

const measureReports = () =>
  visit(async (scope): Promise<Figure> => {
    const { page } = await openApp(scope);
    await signIn(page, 'rosa@kiv.test');
    await page.getByRole('tab', { name: 'Improve' }).click();
    await slowDown(page);
    const times = [];
    for (let time = 0; time <= TIMES; time += 1) {
      await button(page, 'Weekly report').click();
      await page.waitForTimeout(REST_MS);
      const isShown = await page.evaluateHandle(
        () => () => Boolean(document.querySelector('[data-testid="improve-months"]')?.clientHeight),
      );
      times.push(await timePressed(button(page, 'Monthly trend'), isShown));
    }
    // Skips the first time, when the month hadn't been shown before.
    return { name: 'a month seen before shows again', value: median(times.slice(1)), unit: 'ms' };
  });

/** Measures the screens with test results, and the weekly and monthly reports. */
export const measureResults = async (): Promise<Figure[]> => [
  ...(await measureResultScreens()),
  await measureReveal(),
  await measureReports(),
];
