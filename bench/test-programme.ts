import type { Page } from 'playwright-core';

import { openApp } from '../e2e/support/app.ts';
import { goTo } from '../e2e/support/go-to.ts';
import { signIn } from '../e2e/support/sign-in.ts';
import { slowDown, timePressed, VISIBLE_WITHIN_MS } from '../e2e/support/slow-phone.ts';
import { median, type Figure } from './figures.ts';
import { addHistory, TWO_YEARS } from './history.ts';
import { measureLongestTask } from './long-tasks.ts';
import { measurePress } from './presses.ts';
import { visit } from './visit.ts';

const TIMES = 9;
const DAYS_OF_WEEK = 7;
/** Time for the effects of a press to end. */
const REST_MS = 1500;

async function measureDays(page: Page): Promise<Figure> {
  const days = page.getByTestId('day-picker').getByRole('button');
  const times = [];
  for (let time = 0; time < TIMES; time += 1) {
    // Skips the days of the week before, which is rendered but not visible.
    const day = days.nth(DAYS_OF_WEEK + (time % 4));
    const isChosen = await day.evaluateHandle((element) => () => element.ariaPressed === 'true');
    await page.waitForTimeout(REST_MS);
    if (await isChosen.evaluate((check) => check())) continue;
    times.push(await timePressed(day, isChosen));
  }
  return { name: 'a day is chosen', value: median(times), goal: VISIBLE_WITHIN_MS, unit: 'ms' };
}

const measureDiary = () =>
  visit(async (scope): Promise<Figure[]> => {
    const { page, control } = await openApp(scope, { addData: addHistory('rosa') });
    await control({ member: 'rosa', study_day: TWO_YEARS });
    await signIn(page, 'rosa@kiv.test');
    await page.getByRole('tab', { name: 'Diary' }).click();
    await page.getByTestId('day-picker').waitFor();
    await page.waitForTimeout(REST_MS);
    await slowDown(page);
    const days = await measureDays(page);
    const swipeRight = { from: { x: 60, y: 160 }, to: { x: 340, y: 160 } };
    return [days, await measureLongestTask('longest task in ten weeks', page, swipeRight)];
  });

async function measureTurns(page: Page): Promise<Figure> {
  const next = page.getByTestId('nextPageButton').last();
  const pages = page.getByTestId('StoryCarousel.FlatList').last();
  const times = [];
  for (let time = 0; time < TIMES; time += 1) {
    await page.waitForTimeout(REST_MS);
    const isTurning = await pages.evaluateHandle((element) => {
      const before = element.scrollLeft;
      return () => element.scrollLeft !== before;
    });
    times.push(await timePressed(next, isTurning));
  }
  return { name: 'a page of a story is turned', value: median(times), goal: VISIBLE_WITHIN_MS, unit: 'ms' };
}

const measureTasks = () =>
  visit(async (scope): Promise<Figure[]> => {
    const { page } = await openApp(scope, { addData: addHistory('tessa') });
    await signIn(page, 'tessa@kiv.test');
    const task = page.getByRole('button', { name: /Do your blood test/ }).last();
    await task.waitFor();
    await page.waitForTimeout(REST_MS);
    await slowDown(page);
    const presses = await measurePress('a task is pressed', task);
    await goTo(page, 'BloodTestTassoInstructions');
    const arrow = page.getByTestId('nextPageButton').last();
    return [presses, await measurePress('an arrow of a story is pressed', arrow), await measureTurns(page)];
  });

/** Measures the diary and the tasks of members with two years of data. */
export const measureTestProgramme = async (): Promise<Figure[]> => [
  ...(await measureDiary()),
  ...(await measureTasks()),
];
