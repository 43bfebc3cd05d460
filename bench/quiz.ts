import type { Locator } from 'playwright-core';

import { openPhone, startBrowser } from './browser.ts';
import { median, ratio, type Figure } from './figures.ts';

const ROUNDS = 21;

/** Until the page is there, not until the next frame: either takes one frame or two, and a ratio of these leaps. */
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

/** How long the quiz of 30 pages takes to open, as a ratio to its first page alone. */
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
