import type { Page } from 'playwright-core';

/** The same app on somebody else's phone. */
export async function openOnAnotherPhone(page: Page): Promise<Page> {
  const context = await page
    .context()
    .browser()!
    .newContext({ viewport: { width: 390, height: 844 } });
  context.setDefaultTimeout(15_000);
  const other = await context.newPage();
  await other.goto(new URL(page.url()).origin);
  return other;
}
