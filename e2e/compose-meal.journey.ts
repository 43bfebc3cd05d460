import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { openApp, type Scope } from './support/app.ts';
import { holdRequests } from './support/hold-requests.ts';
import { buttonInView, rowInView } from './support/in-view.ts';
import { waitForMessage } from './support/messages.ts';
import { watchDiary } from './support/photographed-meal.ts';
import { signIn } from './support/sign-in.ts';

/** Signs in a member with results, and opens their diary. */
async function openDiary(scope: Scope) {
  const app = await openApp(scope);
  const diary = watchDiary(app);
  await signIn(app.page, 'rosa@kiv.test');
  await app.page.getByRole('tab', { name: 'Diary' }).click();
  return { ...app, diary, ...composer(app.page) };
}

function composer(page: Page) {
  const button = (name: string | RegExp) => buttonInView(page, name);
  const quantity = page.getByRole('textbox', { name: 'Enter quantity' });
  /** Returns the row of the meal, the search or the diary whose text begins with this name. */
  const food = (name: string) => rowInView(page, name);
  return {
    button,
    quantity,
    food,
    saveMeal: page.getByTestId('add-meal-sticky-cta'),
    async beginMeal() {
      await button('Add meal').click();
      await button('Search foods and recipes').click();
    },
    /** Searches for `term`, picks the food `name`, and adds `amount` grams of it. */
    async add(term: string, name: string, amount: string) {
      await quantity.waitFor({ state: 'detached' });
      await page.getByRole('textbox').filter({ visible: true }).last().fill(term);
      await food(name).click();
      await quantity.fill(amount);
      await page.getByText('grams', { exact: true }).click();
      await button('Save quantity').click();
      await quantity.waitFor({ state: 'detached' });
    },
  };
}

test('a meal is composed in the search, saved to the diary, changed and deleted', async (t) => {
  const { page, diary, beginMeal, add, food, button, quantity, saveMeal } = await openDiary(t);
  await beginMeal();
  await add('banana', 'Banana', '120');
  await food('Banana').getByText('120 g').waitFor();
  await button('Add another food').click();
  await add('white bread', 'White bread', '50');

  // Swaps the bread for oatmeal, and removes the banana.
  await food('White bread').click();
  await quantity.waitFor();
  await button('Swap').click();
  await add('oatmeal', 'Oatmeal with milk', '200');
  await food('White bread').waitFor({ state: 'detached' });
  await food('Banana').click();
  await quantity.waitFor();
  await button('Remove').click();
  await food('Banana').waitFor({ state: 'detached' });

  await button(/^Breakfast$/).click();
  await page.getByRole('dialog').getByLabel('Dinner').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Save' }).click();
  await page.getByRole('textbox', { name: 'Meal name' }).fill('Warm oats');
  await saveMeal.dblclick();
  await page.getByText('has been added to diary').waitFor();
  const meals = await diary.meals();
  assert.deepEqual(
    meals.map((meal) => [meal.name, meal.meal_type, meal.dishes[0]?.servings.map((one) => one.quantity)]),
    [['Warm oats', 'Dinner', ['200']]],
  );

  await button('Got it').click();
  // Waits while the meal's row opens by itself, to show the member which actions a swipe uncovers.
  await page.waitForTimeout(4000);
  await food('Warm oats').click();
  await food('Oatmeal with milk').click();
  await quantity.fill('250');
  await button('Save quantity').click();
  await saveMeal.click();
  await waitForMessage(page, / updated$/);
  assert.equal((await diary.meals())[0]?.dishes[0]?.servings[0]?.quantity, '250');

  await food('Warm oats').click();
  // The member can look at their favorite recipes and return to the meal.
  await button('Add to favorites').click();
  await button('VIEW ALL').click();
  await button('Create recipe').waitFor();
  await page.goBack();
  await button('Add another food').click();
  await add('kale', 'Kale', '50');
  await button(/^Today, /).click();
  await button('Delete meal').click();
  await button('Delete').click();
  await page.getByText('Meal has been removed').waitFor();
  assert.deepEqual(await diary.meals(), []);
  await food('Warm oats').waitFor({ state: 'detached' });
});

test('a meal is saved only once, despite a failed request and a lost response', async (t) => {
  const { page, control, diary, beginMeal, add, food, saveMeal } = await openDiary(t);
  await beginMeal();
  // The member saves the meal before the app knows whether the diary already contains it.
  await control({ fault: 'slow', path: '/v3/meals/*-', times: 1 });
  await add('green lentils', 'Green lentils', '90');

  const isRefused = page.getByText('Your meal wasn’t saved. Please try again');
  for (const fault of ['offline', 'lost-answer']) {
    await control({ fault, path: 'POST *v3/meals', times: 1 });
    await saveMeal.click();
    await isRefused.waitFor();
    await food('Green lentils').getByText('90 g').waitFor();
    await isRefused.waitFor({ state: 'detached' });
  }
  await page.route(/day-score-series/, (route) => route.abort());
  await saveMeal.dblclick();
  await page.getByText('has been added to diary').waitFor();
  assert.equal((await diary.meals()).length, 1);
});

test('changes to a meal while it is being saved are kept, and so is a meal begun meanwhile', async (t) => {
  const { page, diary, beginMeal, add, food, button, saveMeal } = await openDiary(t);
  const foods = async () =>
    (await diary.meals()).map((meal) =>
      meal.dishes
        .flatMap(({ servings }) => servings.map((one) => one.food.name))
        .sort()
        .join(', '),
    );
  await beginMeal();
  await add('banana', 'Banana', '120');
  const letGo = await holdRequests(page, /\/v3\/meals\/$/);
  await saveMeal.click();
  await button('Still saving…').waitFor();
  await button('Add another food').click();
  await add('white bread', 'White bread', '50');
  letGo();
  await waitForMessage(page, / has been added to diary$/);
  await food('White bread').waitFor();
  assert.deepEqual(await foods(), ['Banana']);

  const letUpdate = await holdRequests(page, /\/v3\/meals\/[^/]+\/$/);
  await button(/^Update /).click();
  await button('Go back').click();
  await add('green lentils', 'Green lentils', '90');
  letUpdate();
  await waitForMessage(page, / updated$/);
  await food('Green lentils').waitFor();
  await saveMeal.click();
  await waitForMessage(page, / has been added to diary$/);
  assert.deepEqual((await foods()).sort(), ['Banana, White bread', 'Green lentils']);
});
