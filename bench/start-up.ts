import type { Browser } from 'playwright-core';

import { openPhone, startBrowser } from './browser.ts';
import { median, ratio, type Figure } from './figures.ts';

const ROUNDS = 21;

interface StartUp {
  /** Time until the page shows anything, in milliseconds. */
  firstPaint: number;
  /** Time until the app shows its first screen, in milliseconds. */
  firstFrame: number;
  /** Compressed size of the scripts that the browser requested before the first screen. */
  scriptBytes: number;
}

/** Opens the app in a new browser context, and waits until the element with this test id is drawn. */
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

/** Measures how the app starts for a new member, as ratios to an app that only shows one word. */
export async function measureStartUp(app: string, emptyApp: string): Promise<Figure[]> {
  const browser = await startBrowser();
  const own: StartUp[] = [];
  const least: StartUp[] = [];
  // Alternates between the apps, so that other work on the machine affects both. The first round is a warm-up
  // and doesn't count.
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
