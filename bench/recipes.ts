import { customRecipes } from '../backend/kept/custom-recipes.ts';
import type { Database } from '../backend/kept/database.ts';
import { openApp } from '../e2e/support/app.ts';
import { signIn } from '../e2e/support/sign-in.ts';
import { slowDown, timePressed, VISIBLE_WITHIN_MS } from '../e2e/support/slow-phone.ts';
import { median, type Figure } from './figures.ts';
import { timeKeys } from './keys.ts';
import { measureLongestTask } from './long-tasks.ts';
import { countRedrawnRows, watchRedraws } from './redraws.ts';
import { visit } from './visit.ts';

const RECIPES = 500;
const TIMES = 9;

const swipeUp = { from: { x: 200, y: 650 }, to: { x: 200, y: 250 } };

const foods = ['kale', 'butter', 'spinach', 'olive-oil', 'chickpeas', 'broccoli', 'banana', 'eggs'];

function addRecipes(database: Database) {
  const at = new Date().toISOString();
  for (let number = 1; number <= RECIPES; number += 1) {
    customRecipes(database).save({
      id: `recipe-${number}`,
      username: 'rosa',
      name: `Stew ${number}`,
      number_of_servings: 2,
      servings: foods.map((id) => ({ id, food: { id }, quantity: '200', unit: 'g' })),
      created_at: at,
      updated_at: at,
    });
  }
}

/** Measures the list of a member's own recipes, and the recipe editor. */
export const measureRecipes = () =>
  visit(async (scope): Promise<Figure[]> => {
    const { page } = await openApp(scope, { addData: addRecipes });
    await signIn(page, 'rosa@kiv.test');
    const food = page.getByRole('tab', { name: 'Food' });
    await food.waitFor();
    await watchRedraws(page);
    await page.reload();
    await food.click();
    await page.getByRole('button', { name: 'my favorite recipes' }).click();
    await page.getByRole('button', { name: /^Stew 9/ }).waitFor();
    await slowDown(page);
    const longestTask = await measureLongestTask(`longest task in a list of ${RECIPES}`, page, swipeUp);

    await slowDown(page, 1);
    await page.getByRole('button', { name: /^Stew/ }).last().click();
    await page.getByRole('button', { name: 'Edit recipe' }).click();
    const rows = page.getByRole('button').filter({ hasText: / g/, visible: true });
    await page
      .getByText(/^Enjoy/)
      .first()
      .waitFor();
    await rows.filter({ hasText: 'Butter' }).click();
    const quantity = page.getByRole('textbox', { name: 'Enter quantity' });
    await quantity.fill('150');
    const redrawn = await countRedrawnRows(rows, async () => {
      await page.getByRole('button', { name: 'Save quantity' }).click();
      await rows.filter({ hasText: '150 g' }).waitFor();
      await page.waitForTimeout(1500);
    });

    await slowDown(page);
    const name = page.getByRole('textbox', { name: 'Recipe name input' });
    await name.click();
    const more = page.getByRole('button', { name: 'Increase' });
    const letters = await timeKeys(name, Array(TIMES).fill('x'));
    const people = [];
    for (let time = 0; time < TIMES; time += 1) {
      const isCounted = await more.evaluateHandle((button) => {
        const number = button.previousElementSibling;
        const before = number?.textContent;
        return () => number?.textContent !== before;
      });
      people.push(await timePressed(more, isCounted));
    }
    return [
      { name: 'a letter of the name shows', value: letters, goal: VISIBLE_WITHIN_MS, unit: 'ms' },
      { name: 'one more person shows', value: median(people), goal: VISIBLE_WITHIN_MS, unit: 'ms' },
      { name: 'rows redrawn for one ingredient', value: redrawn, goal: 1 },
      longestTask,
    ];
  });
