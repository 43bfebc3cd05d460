import type { Browser } from 'playwright-core';

import { openPhone, startBrowser } from './browser.ts';
import { median, ratio, type Figure } from './figures.ts';

const ROUNDS = 21;

interface StartUp {
  /** When anything shows. */
  firstPaint: number;
  /** When the app's own first screen shows. */
  firstFrame: number;
  /** What had to be loaded for it, compressed. */
  scriptBytes: number;
}

/** Opens the app afresh and waits for the element with that test id to be drawn. */
export async function openAfresh(browser: Browser, address: string, testId: string): Promise<StartUp> {
  const page = await openPhone(browser);
  await page.addInitScript((id) => {
    const isThere = () => document.querySelector(`[data-testid="${id}"]`) !== null;
    const observer = new MutationObserver(() => {
      if (!isThere()) return;
      observer.disconnect();
      requestAnimationFrame(() => setTimeout(() => performance.mark('first-frame')));
    });
    observer.observe(document, { childList: true, subtree: true });
  }, testId);
  await page.goto(address);
  await page.waitForFunction(() =>
    ['first-frame', 'first-contentful-paint'].every((name) => performance.getEntriesByName(name).length > 0),
  );
  const measured = await page.evaluate(() => {
    const firstFrame = performance.getEntriesByName('first-frame')[0]?.startTime ?? Number.NaN;
    const scripts = performance
      .getEntriesByType('resource')
      .filter(
        (entry) => entry.name.endsWith('.js') && entry.startTime < firstFrame,
      ) as PerformanceResourceTiming[];
    return {
      firstFrame,
      firstPaint: performance.getEntriesByName('first-contentful-paint')[0]?.startTime ?? Number.NaN,
      scriptBytes: scripts.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0),
    };
  });
  await page.context().close();
  return measured;
}

/** What a newcomer waits for, as ratios to an app that shows one word. */
export async function measureStartUp(app: string, emptyApp: string): Promise<Figure[]> {
  const browser = await startBrowser();
  const own: StartUp[] = [];
  const least: StartUp[] = [];
  // They take turns, so that a busy moment of the machine meets both; the first round warms up.
  for (let round = 0; round <= ROUNDS; round += 1) {
    const runs = [
      await openAfresh(browser, emptyApp, 'ready'),
      await openAfresh(browser, app, 'button-start-for-free'),
    ] as const;
    if (round === 0) continue;
    least.push(runs[0]);
    own.push(runs[1]);
  }
  await browser.close();

  const compare = (name: string, key: keyof StartUp, goal: number) =>
    ratio(name, median(own.map((run) => run[key])), median(least.map((run) => run[key])), goal);
  return [
    compare('first paint', 'firstPaint', 0.5),
    compare('first screen', 'firstFrame', 2.3),
    compare('scripts, compressed', 'scriptBytes', 3.2),
  ];
}
