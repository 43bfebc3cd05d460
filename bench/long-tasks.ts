import type { CDPSession, Page } from 'playwright-core';

import { median, type Figure } from './figures.ts';

const ROUNDS = 3;
const SWIPES = 10;
const STEPS = 15;

interface Place {
  x: number;
  y: number;
}

interface Swipe {
  from: Place;
  to: Place;
}

/** Scrolls down a list that fills a phone's screen. */
export const swipeUp: Swipe = { from: { x: 200, y: 700 }, to: { x: 200, y: 100 } };

async function swipe(finger: CDPSession, { from, to }: Swipe) {
  const at = (step: number) => [
    { x: from.x + ((to.x - from.x) * step) / STEPS, y: from.y + ((to.y - from.y) * step) / STEPS },
  ];
  await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: at(0) });
  for (let step = 1; step <= STEPS; step += 1)
    await finger.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: at(step) });
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

/** Browsers only report tasks that take longer than this. */
const LONG_TASK_MS = 50;

/**
 * Returns the duration of the page's longest task during `act`, in milliseconds. Returns 0 if there was no
 * long task.
 */
async function timeLongestTask(page: Page, act: () => Promise<unknown>): Promise<number> {
  const tasks = await page.evaluateHandle(() => {
    const seen: number[] = [];
    new PerformanceObserver((list) =>
      seen.push(...list.getEntries().map(({ duration }) => duration)),
    ).observe({ type: 'longtask' });
    return seen;
  });
  await act();
  return tasks.evaluate((seen) => Math.max(0, ...seen));
}

const asFigure = (name: string, value: number): Figure => ({ name, value, goal: LONG_TASK_MS, unit: 'ms' });

export const measureLongestTaskDuring = async (
  name: string,
  page: Page,
  act: () => Promise<unknown>,
): Promise<Figure> => asFigure(name, await timeLongestTask(page, act));

/**
 * Measures the longest task during ten swipes. Returns the median of three rounds, because other work on the
 * machine may slow one down.
 */
export async function measureLongestTask(name: string, page: Page, way: Swipe): Promise<Figure> {
  const finger = await page.context().newCDPSession(page);
  const times = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    times.push(
      await timeLongestTask(page, async () => {
        for (let time = 0; time < SWIPES; time += 1) {
          await swipe(finger, way);
          await page.waitForTimeout(300);
        }
      }),
    );
  }
  return asFigure(name, median(times));
}
