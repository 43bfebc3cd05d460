import { chromium, type Browser, type Page } from 'playwright-core';

import { findBrowser } from '../scripts/find-browser.mjs';

/** How much slower than this machine a phone is. */
const CPU_SLOWDOWN = 4;

export async function startBrowser(): Promise<Browser> {
  return chromium.launch({ executablePath: await findBrowser() });
}

/** A phone that has never seen the app. */
export async function openPhone(browser: Browser): Promise<Page> {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: 'en-US',
    hasTouch: true,
  });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  return page;
}

export function median(values: number[]): number {
  const sorted = [...values].sort((a, b) => a - b);
  return sorted[Math.floor(sorted.length / 2)] ?? Number.NaN;
}
