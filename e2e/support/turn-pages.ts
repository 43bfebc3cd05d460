import type { Page } from 'playwright-core';

/** Turns the pages of a story until there is a button with this name, and presses it. */
export async function turnPagesTo(page: Page, name: string) {
  // A story can have thirty pages. Turning them inside the page is much faster than sending each click from
  // here.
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
      if (Date.now() > end) throw new Error(`No page has a button “${wanted}”.`);
      find('Next page')?.click();
      await new Promise((resolve) => setTimeout(resolve, 50));
    }
  }, name);
  await page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click();
}
