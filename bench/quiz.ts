import { timeUntil } from '../e2e/support/slow-phone.ts';
import { openPhone, startBrowser } from './browser.ts';
import { median, ratio, type Figure } from './figures.ts';

const ROUNDS = 9;

/** How long the quiz of 30 pages takes to open, as a ratio to its first page alone. */
export async function measureQuiz(address: string): Promise<Figure[]> {
  const browser = await startBrowser();
  const page = await openPhone(browser);
  await page.goto(`${address}#quiz`);
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const isOpen = await page.evaluateHandle(
    () => () => document.querySelector('[aria-label="Continue"]') !== null,
  );

  const times = { 'Open the first page': [] as number[], 'Open the quiz': [] as number[] };
  for (let round = 0; round <= ROUNDS; round += 1) {
    for (const [name, own] of Object.entries(times)) {
      const time = await timeUntil(page, isOpen, () => button(name).click());
      if (round > 0) own.push(time);
      // The neighbours of the page are drawn a little later.
      await page.waitForTimeout(700);
      await button('Close').click();
      await button('Continue').first().waitFor({ state: 'detached' });
    }
  }
  await browser.close();
  const [first, all] = Object.values(times).map(median);
  return [ratio('30 pages to the first alone', all ?? Number.NaN, first ?? Number.NaN, 1.5)];
}
