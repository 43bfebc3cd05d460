import type { Page } from 'playwright-core';

import { PATIENCE_MS } from './app.ts';

/** The same app on somebody else's phone. */
export async function openOnAnotherPhone(page: Page): Promise<Page> {
  const context = await page
    .context()
    .browser()!
    .newContext({ viewport: { width: 390, height: 844 }, reducedMotion: 'reduce' });
  context.setDefaultTimeout(PATIENCE_MS);
  const other = await context.newPage();
  await other.goto(new URL(page.url()).origin);
  return other;
}
