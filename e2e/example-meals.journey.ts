import assert from 'node:assert/strict';
import { test } from 'node:test';

import { waitUntilStill } from './support/wait-until-still.ts';
import { meetNewcomer } from './support/newcomer.ts';

test('an example meal is scored and explained, but never enters the diary', async (t) => {
  const newcomer = await meetNewcomer(t);
  const { page, press, button, diary } = newcomer;
  await newcomer.start();
  await newcomer.jumpTo('Notification');
  // This browser refuses notifications. The newcomer can continue all the same.
  await press('Remind me');
  await press("No, I don't");
  await press('Continue');
  await button('Select photo from gallery').waitFor();
  await press('Select Chicken Poké');
  await button('take photo').dblclick();
  await page.getByText('Chicken poke bowl').waitFor();
  await page.getByText('KEY TAKEAWAY').waitFor();
  await newcomer.collectBeans();
  await press('Got it');
  await press('I’m in');
  await newcomer.answerQuiz();

  await press('Continue with email');
  await page.getByLabel('Email address input').fill('nora@kiv.test');
  await page.getByLabel('Password input').fill('seven77');
  assert.equal(await button('Create account').getAttribute('aria-disabled'), 'true');
  await newcomer.signUp('nora@kiv.test');
  await press('Let’s go');
  await button('Mindful eating streak: 0.').waitFor();
  await button('Total beans 0.').waitFor();
  assert.deepEqual(await diary.meals(), []);
});

test('newcomers can try several example meals before they sign up', async (t) => {
  const newcomer = await meetNewcomer(t, { arm: 'variant_b' });
  const { page, press, button, control } = newcomer;
  const upright = page.viewportSize()!;
  // The phone is in landscape until the meals appear.
  await page.setViewportSize({ width: upright.height, height: upright.width });
  await newcomer.start();
  await newcomer.jumpTo('Notification');
  await press('No, thanks');
  await page.getByText('Choose an example meal or snack').waitFor();
  await page.setViewportSize(upright);
  await waitUntilStill(page);
  assert.equal(await page.locator('[aria-pressed]').first().getAttribute('aria-pressed'), 'true');
  assert.equal(await button('Not now').count(), 0);
  await press('Show me');
  await press('take photo');
  await newcomer.collectBeans();

  await page.getByText('Want to see how another meal').waitFor();
  const secondMeal = page.locator('[aria-pressed]').filter({ visible: true }).nth(1);
  const secondName = await secondMeal.getAttribute('aria-label');
  await secondMeal.click();
  await page.locator(`[aria-pressed=true][aria-label="${secondName}"]`).waitFor();
  await press('Show me');
  await control({ recognition_pause: 1500 });
  await press('take photo');
  // While the second meal is being recognised, nothing of the first one is visible.
  const takeaway = page.getByText('KEY TAKEAWAY');
  await takeaway.waitFor({ state: 'detached' });
  await takeaway.waitFor();
  await newcomer.collectBeans();

  await press('Not now');
  await newcomer.answerQuiz();
  await press('Continue with email');
  await newcomer.signUp('nora@kiv.test');
  await press('Snap my meal');
  await page.getByTestId('shutter-button').waitFor();
});

test('after a breakfast, a main meal and a snack, the questions begin', async (t) => {
  const newcomer = await meetNewcomer(t, { arm: 'variant_c' });
  const { page, press } = newcomer;
  await newcomer.start();
  await newcomer.jumpTo('Notification');
  await press('No, thanks');
  for (const title of ['Start with breakfast', 'Pick a lunch or dinner', 'Snacks can surprise you']) {
    await page.getByText(title).waitFor();
    await press('Choose meal');
    await press('take photo');
    await newcomer.collectBeans();
  }
  await page.getByText('One mindful meal is nice').waitFor();
});
