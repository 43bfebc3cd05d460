import assert from 'node:assert/strict';
import { test } from 'node:test';

import { openApp, type Scope } from './support/app.ts';
import { waitUntilStill } from './support/wait-until-still.ts';
import { buttonInView, rowInView } from './support/in-view.ts';
import { watchDiary } from './support/photographed-meal.ts';
import { signIn } from './support/sign-in.ts';

const SEARCH = /search-service\/public\/search\/edibles/;

async function open(scope: Scope) {
  const app = await openApp(scope);
  const { page } = app;
  const diary = watchDiary(app);
  await signIn(page, 'rosa@kiv.test');
  await page.getByRole('tab', { name: 'Diary' }).waitFor();
  const button = (name: string) => buttonInView(page, name);
  return {
    ...app,
    diary,
    button,
    /** Returns the row of a food, recipe or meal whose text begins with this name. */
    row: (name: string) => rowInView(page, name),
    field: page.getByRole('textbox').filter({ visible: true }).last(),
    async beginMeal() {
      await page.getByRole('tab', { name: 'Diary' }).click();
      await button('Add meal').click();
      await button('Search foods and recipes').click();
    },
  };
}

test('a meal can consist of a recent food, a food from the second page of results, and a recipe', async (t) => {
  const { page, diary, button, row, field, beginMeal } = await open(t);
  const quantity = page.getByRole('textbox', { name: 'Enter quantity' });
  const addHalf = async () => {
    await quantity.fill('0.5');
    await button('Save quantity').click();
    await quantity.waitFor({ state: 'detached' });
  };

  await beginMeal();
  await field.fill('rice');
  await page.getByText('Eaten recently').waitFor();
  await row('Brown rice').click();
  await addHalf();

  await button('Add another food').click();
  await field.fill('rice');
  const second = page.waitForResponse((answer) => answer.request().postDataJSON()?.page === 1);
  await row('White rice').hover();
  await page.mouse.wheel(0, 2000);
  await second;
  await row('Rice pudding').click();
  await addHalf();

  await button('Add another food').click();
  await field.fill('cauliflower');
  await row('Cauliflower and chickpea curry').click();
  await addHalf();
  await page.getByTestId('add-meal-sticky-cta').click();
  await page.getByText('has been added to diary').waitFor();
  const [meal] = await diary.meals();
  assert.ok(meal && meal.dishes.flatMap(({ servings }) => servings).length > 3);
});

test('the results match the term in the field, even if responses arrive late or fail', async (t) => {
  const { page, control, row, field, beginMeal } = await open(t);
  await beginMeal();
  await page.route(
    SEARCH,
    async (route) => {
      const answer = await route.fetch();
      await new Promise((resolve) => setTimeout(resolve, 2000));
      await route.fulfill({ response: answer });
    },
    { times: 1 },
  );
  const late = page.waitForResponse(SEARCH);
  const asked = page.waitForRequest(SEARCH);
  await field.fill('latte');
  await asked;
  await field.fill('bagel');
  await row('Bagel').waitFor();
  await late;
  await page.waitForTimeout(2000);
  assert.equal(await row('Latte').count(), 0);
  await row('Bagel').waitFor();

  await control({ fault: 'offline', path: 'search-service', times: 1 });
  await field.fill('samosa');
  await page.getByText('The search didn’t work.').waitFor();
  await field.fill('samosas');
  await row('Samosa').waitFor();
});

test('the combined search applies its tabs and filters, saves favourites, and is empty when opened again', async (t) => {
  const { page, button, field } = await open(t);
  const result = (name: string) =>
    page.getByRole('button', { name: new RegExp(`^${name}`) }).filter({ visible: true });
  await page.getByRole('tab', { name: 'Food' }).click();
  await button('Search recipes and foods').click();
  await field.fill('soup');
  await result('Tomato soup').waitFor();

  // After looking at a result, the member returns to the same place in the list.
  await result('Tomato soup').hover();
  await page.mouse.wheel(0, 600);
  await waitUntilStill(page);
  const place = await result('Pea soup').boundingBox();
  await result('Pea soup').click();
  await button('Add to diary').waitFor();
  await waitUntilStill(page);
  await page.goBack();
  await waitUntilStill(page);
  assert.deepEqual(await result('Pea soup').boundingBox(), place);
  await page.mouse.wheel(0, -600);

  await page.getByRole('tab', { name: 'Recipe' }).click();
  await result('Tomato soup').waitFor({ state: 'detached' });
  await result('Red lentil soup with lemon').waitFor();
  await button('Vegan').click();
  await button('Filters').click();
  await page.getByText('Filters (1)').waitFor();
  await button('Under 30 min').click();
  await button('See results').click();
  await result('Red lentil soup with lemon').waitFor({ state: 'detached' });

  await button('Add to favorites').click();
  await page.getByText('Added to my recipes').waitFor();
  await button('Remove from favorites').waitFor();
  await result('Chilled tomato and pepper soup').click();
  await button('Add to diary').waitFor();
  await page.goBack();
  await button('Under 30 min').click();
  await result('Red lentil soup with lemon').waitFor();

  await page.getByRole('button', { name: 'Cancel' }).click();
  await button('Search recipes and foods').click();
  await page.getByText('Start your search').waitFor();
  assert.equal(await field.inputValue(), '');
  await field.fill('b');
  await result('Banana').waitFor();
});

test('a food marked in the search appears among the favourites, and is removed once the server confirms', async (t) => {
  const { page, control, button, row, field } = await open(t);
  await page.getByRole('tab', { name: 'Food' }).click();
  await button('Search recipes and foods').click();
  await field.fill('matcha');
  await page.getByRole('button', { name: 'Add to favorites, Matcha latte' }).click();
  await page.getByText('Added to my foods').waitFor();
  await page.getByRole('button', { name: 'Cancel' }).click();

  await page.reload();
  await page.getByRole('tab', { name: 'Food' }).click();
  await button('my favorite foods').click();
  // A member who starts a meal here and then leaves it returns to their favorite foods.
  await row('Matcha latte').click();
  await button('Add to diary').click();
  await button('Continue').click();
  const quantity = page.getByRole('textbox', { name: 'Enter quantity' });
  await quantity.waitFor();
  await page.keyboard.press('Escape');
  await quantity.waitFor({ state: 'detached' });
  await page.goBack();
  await button('Add to diary').waitFor();
  await page.goBack();
  await row('Matcha latte').click();
  await button('Add to diary').waitFor();
  await waitUntilStill(page);
  await page.goBack();
  const heart = page.getByRole('button', { name: 'Remove from favorites' });
  await waitUntilStill(page);
  assert.ok(
    (await heart.boundingBox())!.x >= page.viewportSize()!.width,
    'The heart is visible without a swipe',
  );
  await control({ fault: '500', path: 'favourites/delete', times: 1 });
  await heart.dispatchEvent('click');
  await page.getByText('Failed to remove from my foods').waitFor();
  await row('Matcha latte').waitFor();
  await heart.dispatchEvent('click');
  await row('Matcha latte').waitFor({ state: 'detached' });
});

test('a past meal can be added twice to a new one, and stays unchanged', async (t) => {
  const { page, diary, button, row, beginMeal } = await open(t);
  const yesterday = new Date(Date.now() - 86_400_000).toISOString().slice(0, 10);
  const original = () => diary.meal(`rosa-dinner-${yesterday}`);
  const before = await original();

  await beginMeal();
  await button('Breakfast').click();
  await button('Dinner').click();
  await row(before.name).waitFor();
  await page.getByRole('button', { name: 'View more' }).first().click();
  const second = page.waitForResponse(/recent-meals.*offset=20/);
  await row(before.name).hover();
  await page.mouse.wheel(0, 3000);
  await second;
  await page.mouse.wheel(0, -3000);
  await row(before.name).click();
  await button('Add another food').click();
  await row(before.name).click();

  await page.getByTestId('add-meal-sticky-cta').click();
  await page.getByText('has been added to diary').waitFor();
  const [meal] = await diary.meals();
  assert.equal(meal?.dishes.length, 2);
  assert.deepEqual(await original(), before);
});
