import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Route } from 'playwright-core';

import { holdRequests } from './support/hold-requests.ts';
import { waitForMessage } from './support/messages.ts';
import { choosePhoto, photographMeal } from './support/photographed-meal.ts';

const NOT_SAVED = 'Your meal wasn’t saved. Please try again';

test('a double tap has the same effect as a single tap', async (t) => {
  const { page, diary, row, sheet, quantity, saveButton, logButton } = await photographMeal(t, 'acai');
  const rewards: string[] = [];
  page.on('request', (request) => /rewards\/meal/.test(request.url()) && rewards.push(request.url()));

  await row('Banana').dblclick();
  await quantity.fill('3');
  await saveButton.dblclick();
  await row('Banana').getByText('3 ×').waitFor();

  await page.getByRole('button', { name: 'Add ingredient' }).dblclick();
  await page.getByPlaceholder('Search for a food').fill('spin');
  await row('Spinach').dblclick();
  await saveButton.dblclick();
  await row('Spinach').waitFor();

  await row('Muesli').click();
  await sheet.getByRole('button', { name: 'Delete' }).dblclick();
  await row('Muesli').waitFor({ state: 'detached' });
  await sheet.waitFor({ state: 'detached' });

  await logButton.dblclick();
  await logButton.waitFor({ state: 'hidden' });
  await page.waitForTimeout(1000);
  const meals = await diary.meals();
  assert.deepEqual(
    meals.map(({ dishes }) => dishes[0]?.servings.map(({ food }) => food.name)),
    [['Fruit smoothie', 'Banana', 'Strawberries', 'Blueberries', 'Raspberries', 'Spinach']],
  );
  assert.equal(rewards.length, 1);
  assert.ok((await diary.beans()) > 0);
});

test('a meal is saved only once, even if the backend or the connection fails', async (t) => {
  const { page, diary, row, logButton, saveButton, quantity, control, stopBackend, startBackend } =
    await photographMeal(t, 'stir-fry');
  await row('Tofu').click();
  await quantity.fill('2');
  await saveButton.click();
  await row('Tofu').getByText('2 ×').waitFor();

  await stopBackend();
  await logButton.click();
  await page.getByText(NOT_SAVED).waitFor();
  await row('Tofu').getByText('2 ×').waitFor();
  await startBackend();
  assert.deepEqual(await diary.meals(), []);

  // The backend saves the meal, but the response is lost.
  await control({ fault: 'lost-answer', path: 'POST *v3/meals', times: 1 });
  await page.getByText(NOT_SAVED).waitFor({ state: 'detached' });
  await logButton.click();
  await page.getByText(NOT_SAVED).waitFor();

  // Without a response about the reward, the app skips the beans and the streak, and returns to the home
  // screen.
  await page.route(/rewards\/meal/, (route) => route.abort('connectionreset'), { times: 2 });
  await logButton.click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByTestId('log-button').waitFor();

  const meals = await diary.meals();
  assert.equal(meals.length, 1);
  assert.equal(meals[0]?.dishes[0]?.servings[1]?.quantity, '2');
  assert.equal(await diary.beans(), 0);
});

test('a member can begin the next meal while the last one is still being saved', async (t) => {
  const { page, diary, row, logButton, saveButton } = await photographMeal(t, 'stir-fry');
  const leave = () => page.getByRole('button', { name: 'Go back' }).click();
  const letGo = await holdRequests(page, /\/v3\/meals\/$/);
  await logButton.click();
  await page.getByRole('button', { name: 'Still saving…' }).waitFor();
  await leave();
  await choosePhoto(page, 'granola-bar');
  await row('Granola bar').waitFor();
  letGo();
  await waitForMessage(page, 'Meal logged');
  await row('Granola bar').waitFor();

  // If saving fails after the member has left the screen, they can still try again.
  const { promise: hasLeft, resolve: tellLeft } = Promise.withResolvers<void>();
  const refuse = async (route: Route) => {
    await hasLeft;
    await route.abort('connectionreset');
  };
  await page.route(/\/v3\/meals\/$/, refuse, { times: 1 });
  await logButton.click();
  await leave();
  await page.getByTestId('photo-roll').waitFor();
  tellLeft();
  await page.getByText(NOT_SAVED).waitFor();
  // The message with "Try again" disappears while the member edits an amount of the next meal, and then
  // returns.
  await choosePhoto(page, 'stir-fry');
  await row('Tofu').click();
  await page.getByText(NOT_SAVED).waitFor({ state: 'detached' });
  await saveButton.click();
  await page.getByRole('button', { name: 'Try again' }).click();
  await waitForMessage(page, 'Meal logged');
  assert.deepEqual((await diary.meals()).map(({ name }) => name).sort(), [
    'Granola bar',
    'Stir-fry with teriyaki sauce and brown rice',
  ]);
});

test('if the app is closed, no meal is saved before it is logged, and only one afterwards', async (t) => {
  const { page, diary, row, logButton, control } = await photographMeal(t);
  const restart = async () => {
    await page.reload();
    await page.getByTestId('log-button').waitFor();
  };
  const photographAgain = async () => {
    await page.getByTestId('log-button').click();
    await choosePhoto(page, 'granola-bar');
  };

  await control({ recognition_pause: 2000 });
  await choosePhoto(page, 'granola-bar');
  await page.waitForTimeout(1000);
  await restart();

  await photographAgain();
  await page.getByRole('textbox', { name: 'Meal name Granola bar' }).waitFor();
  await restart();

  await control({ recognition_pause: 100 });
  await photographAgain();
  await row('Granola bar').waitFor();
  await restart();
  assert.deepEqual(await diary.meals(), []);

  await photographAgain();
  await control({ fault: 'slow', path: '/rewards/meal', times: 1 });
  const rewardAsked = page.waitForRequest(/\/rewards\/meal/);
  await logButton.click();
  await rewardAsked;
  await restart();
  await page.waitForTimeout(4500);
  assert.equal((await diary.meals()).length, 1);
  const beans = await diary.beans();
  assert.ok(beans > 0);
  await restart();
  assert.equal(await diary.beans(), beans);

  // The app is closed before it knows whether the meal was saved.
  await photographAgain();
  await page.route(/\/v3\/meals\/$/, () => undefined, { times: 1 });
  const mealSent = page.waitForRequest(/\/v3\/meals\/$/);
  await logButton.click();
  await mealSent;
  await page.waitForTimeout(500);
  await restart();
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.waitForResponse(/\/v3\/meals\/$/);
  assert.equal((await diary.meals()).length, 2);
});
