import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { openApp, type Scope } from './support/app.ts';
import { waitUntilStill } from './support/wait-until-still.ts';
import { watchDiary } from './support/photographed-meal.ts';
import { signIn } from './support/sign-in.ts';
import { assertShowsSoon, slowDown } from './support/slow-phone.ts';

const A_DAY = 86_400_000;
const yesterday = () => new Date(Date.now() - A_DAY).toISOString().slice(0, 10);

/**
 * Signs in a member, and opens the link to Rosa's lunch of yesterday. `changes` are sent to the backend
 * first.
 */
async function openSharedMeal(scope: Scope, member: string, changes: Record<string, string | number> = {}) {
  const app = await openApp(scope);
  const diary = watchDiary(app);
  await app.control(changes);
  await signIn(app.page, `${member}@kiv.test`);
  // Before the study has begun, the diary opens without tabs.
  const diaryTab = app.page.getByRole('tab', { name: 'Diary' });
  await diaryTab
    .or(app.page.getByRole('button', { name: 'Profile' }))
    .first()
    .waitFor();
  await app.page.goto(`${app.origin}/mobile-app/open-meal/rosa-lunch-${yesterday()}`);
  return { ...app, diary, ...mealScreen(app.page) };
}

const mealScreen = (page: Page) => ({
  food: (name: string) => page.getByText(name, { exact: true }).filter({ visible: true }).last(),
  quantity: page.getByRole('textbox', { name: 'Enter quantity' }),
  saveQuantity: page.getByRole('button', { name: 'Save quantity' }),
  saveMeal: page.getByTestId('add-meal-sticky-cta'),
});

test('a friend saves a changed copy of a shared meal', async (t) => {
  const { page, diary, food, quantity, saveQuantity, saveMeal } = await openSharedMeal(t, 'paula');
  await food('Carrot').click();
  await quantity.fill('120');
  await saveQuantity.click();
  await food('120 g').waitFor();
  assert.equal(await page.getByText('Coming soon*').count(), 3);

  // The app asks for confirmation if the amount of oil is very large, and before the member leaves the meal.
  await food('Olive oil').click();
  await quantity.fill('500');
  await saveQuantity.click();
  await page.getByText('You entered 500 g').waitFor();
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  await quantity.fill('20');
  await saveQuantity.click();
  await food('20 g').waitFor();
  await quantity.waitFor({ state: 'detached' });
  await page.goBack();
  await page.getByRole('button', { name: 'Stay' }).click();

  await saveMeal.dblclick();
  await page.getByText('Lunch has been added to diary').waitFor();
  const [copy, ...others] = await diary.meals();
  assert.equal(others.length, 0);
  assert.equal(copy?.dishes[0]?.servings.find(({ food: { name } }) => name === 'Carrot')?.quantity, '120');
  const original = await diary.meal(`rosa-lunch-${yesterday()}`);
  assert.equal(original.dishes[0]?.servings.find(({ food: { name } }) => name === 'Carrot')?.quantity, '80');
});

test('on a slow phone an amount shows as it is typed, and is scored when the typing pauses', async (t) => {
  const { page, food, quantity } = await openSharedMeal(t, 'rosa');
  await food('Enjoy regularly').waitFor();
  await food('Carrot').click();
  await quantity.waitFor();
  await page.waitForTimeout(1500);
  await slowDown(page);
  const estimates: string[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/scoring/meal/')) estimates.push(request.url());
  });

  await page.evaluate(() => {
    const times: number[] = [];
    Object.assign(globalThis, { times });
    addEventListener(
      'input',
      ({ timeStamp }) => requestAnimationFrame((at) => times.push(at - timeStamp)),
      true,
    );
  });
  // Sends all keys at once. If each key waited for the one before, a busy machine would add pauses.
  const scored = page.waitForResponse(/scoring\/meal/);
  await quantity.selectText();
  await Promise.all(['3', '4', '5'].map((key) => page.keyboard.press(key)));
  await scored;
  await page.getByText('Meal impact:').waitFor();
  await waitUntilStill(page);
  assert.equal(await quantity.inputValue(), '345');
  assert.equal(estimates.length, 1);

  let isLonger = false;
  await assertShowsSoon(async () => {
    isLonger = !isLonger;
    await quantity.press(isLonger ? '0' : 'Backspace');
    return page.evaluate(async () => {
      await new Promise(requestAnimationFrame);
      return (globalThis as unknown as { times: number[] }).times.at(-1)!;
    });
  });
});

test('the three responses can be opened by tap, swipe and keyboard', async (t) => {
  const { page, food } = await openSharedMeal(t, 'rosa');
  await food('Enjoy regularly').waitFor();
  await page.getByRole('button', { name: 'See why' }).press('Enter');
  const tab = (name: string) => page.getByRole('tab', { name });
  const isOn = (name: string) => tab(name).and(page.locator('[aria-selected=true]')).waitFor();
  await isOn('Blood sugar');
  await page.getByText('Your blood sugar control').waitFor();

  await tab('Gut health').click();
  await isOn('Gut health');
  await page.getByText('Your good gut bacteria will enjoy this meal.').hover();
  await page.mouse.wheel(-390, 0);
  await isOn('Blood fat');
  await tab('Blood sugar').press('Enter');
  await isOn('Blood sugar');
  await page.keyboard.press('Escape');
  await tab('Blood sugar').waitFor({ state: 'detached' });
});

test('a member whose study hasn’t started reads when they can log meals', async (t) => {
  const { page } = await openSharedMeal(t, 'paula', { member: 'paula', study_day: -2 });
  await page.getByText('You can start logging on the first day of your tests').waitFor();
  await page.getByRole('button', { name: 'Profile' }).waitFor();
});
