import { startBrowser } from './browser.ts';
import { median } from './figures.ts';
import { openAfresh } from './start-up.ts';

/** What an empty app takes to its first screen, at most, on a machine that nothing else uses. */
const QUIET_START_MS = 300;
const ROUNDS = 5;

/** How many times slower the machine is at the moment than the one that goals in milliseconds are for. */
export async function measureSlowness(emptyApp: string): Promise<number> {
  const browser = await startBrowser();
  const times = [];
  for (let round = 0; round < ROUNDS; round += 1)
    times.push((await openAfresh(browser, emptyApp, 'ready')).firstFrame);
  await browser.close();
  return Math.max(1, median(times) / QUIET_START_MS);
}
