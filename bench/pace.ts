import { startBrowser } from './browser.ts';
import { median } from './figures.ts';
import { openAfresh } from './start-up.ts';

/** Time that an empty app needs for its first screen on a machine that does nothing else. */
const EMPTY_APP_START_MS = 300;
const ROUNDS = 5;

/**
 * Returns how many times slower this machine is now than the one for which the goals in milliseconds were
 * set. At least 1.
 */
export async function measureSlowness(emptyApp: string): Promise<number> {
  const browser = await startBrowser();
  const times = [];
  for (let round = 0; round < ROUNDS; round += 1)
    times.push((await openAfresh(browser, emptyApp, 'ready')).firstFrame);
  await browser.close();
  return Math.max(1, median(times) / EMPTY_APP_START_MS);
}
