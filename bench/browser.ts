import { chromium, type Browser, type Page } from 'playwright-core';

import { slowDown } from '../e2e/support/slow-phone.ts';

export const startBrowser = (): Promise<Browser> => chromium.launch({ executablePath: process.env.CHROMIUM });

/** Opens a page in a new browser context, with the screen of a phone and a slowed-down CPU. */
export async function openPhone(browser: Browser): Promise<Page> {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: 'en-US',
    hasTouch: true,
  });
  const page = await context.newPage();
  await slowDown(page);
  return page;
}
