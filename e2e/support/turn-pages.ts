import type { Page } from 'playwright-core';

/** Turns the pages of a story up to the one with that button, and presses it. */
export async function turnPagesTo(page: Page, name: string) {
  const wanted = page.getByRole('button', { name }).last();
  const next = page.getByRole('button', { name: 'Next page' }).last();
  // A page that still moves has no arrow for a moment, and the last one never has.
  while (!(await wanted.isVisible())) await next.click({ timeout: 1000 }).catch(() => undefined);
  await wanted.click();
}
