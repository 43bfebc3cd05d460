import assert from 'node:assert/strict';
import { test } from 'node:test';

import { choosePhoto, photographMeal } from './support/photographed-meal.ts';

test('a recognised meal is scored again after each change, and saved as it is shown', async (t) => {
  const { page, diary, row, find, sheet, quantity, saveButton, logButton } = await photographMeal(
    t,
    'chicken-burrito-bowl',
  );
  const calories = page.getByText(/^\d+ kCal$/);
  await row('Corn').waitFor();

  /** Makes a change, and waits for the new score. */
  const scoredAnew = async (change: () => Promise<unknown>) => {
    const answer = page.waitForResponse(/score-meals/);
    await change();
    await answer;
  };

  await scoredAnew(async () => {
    // With the keyboard, the focus reaches the row's hidden actions before the row itself.
    await page.getByRole('button', { name: 'Remove Black beans' }).focus();
    await page.keyboard.press('Tab');
    await row('Black beans').press('Enter');
    await quantity.fill('1,5');
    assert.equal(await quantity.inputValue(), '1.5');
    await quantity.press('Enter');
  });
  await row('Black beans').getByText('1½ ×').waitFor();

  await scoredAnew(() => row('Quinoa').click());
  await page.getByText('Undo').waitFor();
  assert.equal(await row('White rice').count(), 0);
  await scoredAnew(() => page.getByText('Undo').click());
  await row('White rice').waitFor();

  await scoredAnew(async () => {
    await row('Corn').click();
    await sheet.getByRole('button', { name: 'Delete' }).click();
  });
  await row('Corn').waitFor({ state: 'detached' });

  await scoredAnew(async () => {
    await page.getByRole('button', { name: 'Add ingredient' }).click();
    await find('cucumb', 'Cucumber');
    await quantity.focus();
    // Simulates a key that is held down, which repeats.
    for (let times = 0; times < 3; times += 1) await page.keyboard.down('Enter');
    await page.keyboard.up('Enter');
  });
  await row('Cucumber').waitFor();

  await scoredAnew(async () => {
    await row('Salsa').click();
    await sheet.getByRole('button', { name: 'Swap' }).click();
    await find('broccol', 'Broccoli');
    await sheet.getByRole('button', { name: 'Swap' }).click();
    await find('carro', 'Carrot');
    await saveButton.click();
  });
  await row('Carrot').waitFor();

  await page.getByRole('textbox', { name: /^Meal name/ }).fill('My burrito bowl');
  assert.notEqual(await calories.textContent(), '0 kCal');
  await logButton.click();
  await page.getByText('My burrito bowl').waitFor({ state: 'hidden' });

  const [meal, ...others] = await diary.meals();
  assert.deepEqual(others, []);
  assert.equal(meal?.name, 'My burrito bowl');
  assert.deepEqual(
    meal?.dishes[0]?.servings.map(({ food, quantity: amount }) => `${amount} ${food.name}`),
    [
      '1 Chicken breast',
      '1 White rice',
      '1.5 Black beans',
      '2 Guacamole',
      '1 Carrot',
      '0.5 Lettuce',
      '1 Cucumber',
    ],
  );
});

test('after an incomplete recognition, the meal can be changed, recognised again and logged', async (t) => {
  const { page, control, diary, row, find, sheet, saveButton, logButton } = await photographMeal(t);
  const retryButton = page.getByRole('button', { name: 'Try again' });
  const discard = async () => {
    await page.getByRole('button', { name: 'Go back' }).click();
    await page.getByText('Leave', { exact: true }).click();
    await page.getByTestId('photo-roll').waitFor();
  };

  // The response ends after the title.
  await control({ recognition: 'ends-early' });
  await choosePhoto(page, 'granola-bar');
  await page.getByRole('textbox', { name: /^Meal name/ }).fill('Elevenses');
  await retryButton.waitFor();
  await control({ recognition: 'normal' });
  await retryButton.dblclick();
  await row('Granola bar').waitFor();
  assert.equal(await page.getByText('Granola bar', { exact: true }).count(), 1);
  await page.getByRole('textbox', { name: 'Meal name Elevenses' }).waitFor();
  await discard();

  // The photo only has ingredients that match no food. After another attempt, they still appear only once.
  await control({ recognition: 'only-unmatched' });
  await choosePhoto(page, 'acai');
  await row('Açai purée').waitFor();
  await retryButton.click();
  await row('Açai purée').waitFor();
  assert.equal(await page.getByText('Açai purée', { exact: true }).count(), 1);
  await row('Açai purée').click();
  await find('blueb', 'Blueberries');
  await saveButton.click();
  await row('Blueberries').waitFor();
  assert.equal(await row('Açai purée').count(), 0);
  await logButton.waitFor();
  await discard();

  // No meal was recognised in the photo. It gets the name of its first ingredient.
  await control({ recognition: 'not-identified' });
  await choosePhoto(page, 'stir-fry');
  await page.getByRole('textbox', { name: 'Meal name Unidentified meal' }).waitFor();
  await logButton.click();
  await page.getByText('Add an ingredient first, then log your meal').waitFor();
  await page.getByRole('button', { name: 'Add ingredient' }).click();
  await find('tofu', 'Tofu');
  // Swaps the food before it is added to the meal.
  await sheet.getByRole('button', { name: 'Swap' }).click();
  await find('brocc', 'Broccoli');
  await saveButton.click();
  await row('Broccoli').waitFor();
  assert.equal(await row('Tofu').count(), 0);
  assert.deepEqual(await diary.meals(), []);
  await logButton.click();
  await logButton.waitFor({ state: 'hidden' });
  const meals = await diary.meals();
  assert.deepEqual(
    meals.map(({ name }) => name),
    ['Broccoli'],
  );
});
