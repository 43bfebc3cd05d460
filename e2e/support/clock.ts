import type { Page } from 'playwright-core';

/**
 * From now on the page goes by a clock that the test can move. That one ticks unevenly: a screen that slid in by it
 * would look at rest on its way, and be pressed beside what was meant.
 */
export async function installClock(page: Page, time?: number | string | Date) {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await page.clock.install({ time });
}
