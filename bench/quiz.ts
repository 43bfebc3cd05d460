import type { Locator } from 'playwright-core';

import { openPhone, startBrowser } from './browser.ts';
import { median, ratio, type Figure } from './figures.ts';

const ROUNDS = 21;

/**
 * Returns the time from a click until the page is in the document, in milliseconds. Doesn't wait for the next
 * frame: with one or two whole frames, the ratio would jump.
 */
async function timeOpening(button: Locator): Promise<number> {
  const opening = await button.evaluateHandle((element) => ({
    time: new Promise<number>((resolve) =>
      element.addEventListener(
        'click',
        ({ timeStamp }) => {
          const observer = new MutationObserver(() => {
            if (!document.querySelector('[aria-label="Continue"]')) return;
            observer.disconnect();
            resolve(performance.now() - timeStamp);
          });
          observer.observe(document, { childList: true, subtree: true });
        },
        { capture: true, once: true },
      ),
    ),
  }));
  await button.click();
  return opening.evaluate(({ time }) => time);
}

/** Compares the time to open the quiz of 30 pages with the time to open only its first page. */
export async function measureQuiz(address: string): Promise<Figure[]> {
  const browser = await startBrowser();
  const page = await openPhone(browser);
  await page.goto(`${address}#quiz`);
  const button = (name: string) => page.getByRole('button', { name, exact: true });

  const times = { 'Open the first page': [] as number[], 'Open the quiz': [] as number[] };
  for (let round = 0; round <= ROUNDS; round += 1) {
    for (const [name, own] of Object.entries(times)) {
      const time = await timeOpening(button(name));
      if (round > 0) own.push(time);
      // Waits until the next page is rendered, too. This happens a little later.
      await page.waitForTimeout(700);
      await button('Close').click();
      await button('Continue').first().waitFor({ state: 'detached' });
    }
  }
  await browser.close();
  const [first, all] = Object.values(times).map(median);
  return [ratio('30 pages to the first alone', all ?? Number.NaN, first ?? Number.NaN, 1.5)];
}
