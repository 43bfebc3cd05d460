import type { CDPSession, Page } from 'playwright-core';

import { median } from './figures.ts';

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

/** Through a list that fills a phone's screen. */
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

/** How often the page is busy for more than 50 ms meanwhile. */
export async function countLongTasksDuring(page: Page, act: () => Promise<unknown>): Promise<number> {
  const tasks = await page.evaluateHandle(() => {
    const seen: number[] = [];
    new PerformanceObserver((list) =>
      seen.push(...list.getEntries().map(({ duration }) => duration)),
    ).observe({ type: 'longtask' });
    return seen;
  });
  await act();
  return tasks.evaluate(({ length }) => length);
}

/** The same while it is swiped ten times, and again, and again: anything may keep the machine busy for a moment. */
export async function countLongTasks(page: Page, way: Swipe): Promise<number> {
  const finger = await page.context().newCDPSession(page);
  const counts = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    counts.push(
      await countLongTasksDuring(page, async () => {
        for (let time = 0; time < SWIPES; time += 1) {
          await swipe(finger, way);
          await page.waitForTimeout(300);
        }
      }),
    );
  }
  return median(counts);
}
