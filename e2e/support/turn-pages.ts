import type { Page } from 'playwright-core';

/** Turns the pages of a story up to the one with that button, and presses it. */
export async function turnPagesTo(page: Page, name: string) {
  // A story has up to thirty pages: in the page itself they are turned much faster than from here.
  await page.evaluate(async (wanted) => {
    const find = (label: string) =>
      [...document.querySelectorAll<HTMLElement>('[role="button"]')].findLast(
        (button) =>
          (button.ariaLabel ?? button.textContent) === label &&
          button.checkVisibility({ visibilityProperty: true }) &&
          !button.closest('[inert]'),
      );
    const end = Date.now() + 30_000;
    while (!find(wanted)) {
      if (Date.now() > end) throw new Error(`No page has “${wanted}”.`);
      find('Next page')?.click();
      await new Promise((resolve) => setTimeout(resolve, 50));
    }
  }, name);
  await page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click();
}
