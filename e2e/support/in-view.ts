import type { Page } from 'playwright-core';

/**
 * Returns a button on the current screen. The screens below it are still in the DOM, so this is the last
 * match.
 */
export const buttonInView = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).last();

/**
 * Returns a text on the current screen, and on the current page of a story. Covered screens and other pages
 * are still in the DOM, but hidden from screen readers.
 */
export const textInView = (page: Page, text: string | RegExp) =>
  page
    .getByText(text)
    .and(page.locator(':not([inert] *, [aria-hidden=true] *)'))
    .filter({ visible: true })
    .last();

/** Returns the row whose text begins with this name, for example in a meal, in the search or in the diary. */
export const rowInView = (page: Page, name: string) =>
  page
    .getByRole('button')
    .filter({ hasText: new RegExp(`^${name}(?![ a-z])`), visible: true })
    .last();
