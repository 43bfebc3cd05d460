import type { Page } from 'playwright-core';

/** A button of the screen in view: the screens below it keep theirs. */
export const buttonInView = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).last();

/** A row of a meal, a recipe, the search or the diary, by the name with which its text begins. */
export const rowInView = (page: Page, name: string) =>
  page
    .getByRole('button')
    .filter({ hasText: new RegExp(`^${name}(?![ a-z])`), visible: true })
    .last();
