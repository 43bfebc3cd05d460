import type { Browser } from 'playwright-core';

import { openPhone } from './browser.ts';

export interface StartUp {
  /** When anything shows. */
  firstPaint: number;
  /** When the app's own first screen shows. */
  firstFrame: number;
  /** What had to be loaded for it, compressed. */
  scriptBytes: number;
}

/** Opens the app afresh and waits for the element with that test id to be drawn. */
export async function measureStartUp(browser: Browser, address: string, testId: string): Promise<StartUp> {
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
