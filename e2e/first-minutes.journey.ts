import assert from 'node:assert/strict';
import { test } from 'node:test';

import { meetNewcomer } from './support/newcomer.ts';

test('a meal of their own ends in an account that keeps it, however often a newcomer taps', async (t) => {
  const newcomer = await meetNewcomer(t, { taps: 2 });
  const { page, press, button, diary } = newcomer;
  await newcomer.start();
  await newcomer.hearStory();
  await press('No, thanks');
  await press('Yes, I do');
  await press('Continue');
  await press('Go to camera to take a photo');
  await page.getByTestId('shutter-button').dblclick();
  await page.getByText('Stir-fry').waitFor();
  await newcomer.collectBeans();
  await press('Got it');
  await press('See you tomorrow');
  await newcomer.answerQuiz();

  const picker = await newcomer.openGooglePicker();
  await picker.getByText('Nora New').click();
  await page.getByText('What should I call you?').waitFor();
  await press('Continue');
  await page.getByText('Nice to meet you, Nora!').waitFor();
  await press('Let’s go');

  assert.equal((await diary.meals()).length, 1);
  const beans = await diary.beans();
  assert.ok(beans > 0);
  for (const look of ['at once', 'after a new start']) {
    await t.test(`home shows the streak and the beans ${look}`, async () => {
      await button('Mindful eating streak: 1.').waitFor();
      await button(`Total beans ${beans}.`).waitFor();
      await page.reload();
    });
  }

  await page.getByTestId('log-button').click();
  await page.getByTestId('shutter-button').click();
  await press('Log meal');
  await page.getByText('Time well eaten').waitFor();
  await press('Continue');
  await page.getByText('You collected').waitFor();
  await press('Continue');
  await page.getByTestId('log-button').waitFor();
});

test('an example meal is scored and explained, but never enters the diary', async (t) => {
  const newcomer = await meetNewcomer(t);
  const { page, press, button, diary } = newcomer;
  await newcomer.start();
  await newcomer.jumpTo('Notification');
  // This browser refuses, and nobody is held up by that.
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
  await press('See you tomorrow');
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

test('one example meal follows the other until the newcomer has seen enough', async (t) => {
  const newcomer = await meetNewcomer(t, { arm: 'variant_b' });
  const { page, press, button, control } = newcomer;
  await newcomer.start();
  await newcomer.jumpTo('Notification');
  await press('No, thanks');
  await page.getByText('Choose an example meal or snack').waitFor();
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
  // Nothing of the first meal shows while the second one is looked at.
  await page.getByText('Not yet scored').waitFor();
  await page.getByText('KEY TAKEAWAY').waitFor();
  await newcomer.collectBeans();

  await press('Not now');
  await newcomer.answerQuiz();
  await press('Continue with email');
  await newcomer.signUp('nora@kiv.test');
  await press('Snap my meal');
  await page.getByTestId('shutter-button').waitFor();
});

test('a breakfast, a main meal and a snack lead on to the questions', async (t) => {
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

test('a newcomer who leaves goes on where it makes sense, and does nothing twice', async (t) => {
  const newcomer = await meetNewcomer(t);
  const { page, press, diary } = newcomer;
  const logButton = page.getByTestId('log-button');
  const shutter = page.getByTestId('shutter-button');
  await newcomer.start();
  await newcomer.jumpTo('SnapOrPreDefinedMeal', { hasFoodInView: true });
  await page.reload();
  await page.getByText('built on').waitFor();

  await newcomer.jumpTo('SnapOrPreDefinedMeal', { hasFoodInView: true });
  await press('Go to camera to take a photo');
  await shutter.click();
  await newcomer.button('Continue').waitFor();
  await page.reload();
  await logButton.click();
  await shutter.click();
  await press('Continue');
  await page.getByText('Time well eaten').waitFor();
  await page.reload();
  await logButton.waitFor();
  assert.equal((await diary.meals()).length, 1);

  await newcomer.jumpTo('PostCoreLoopOnboarding');
  await newcomer.answerQuiz();
  await press('Continue with email');
  await page.reload();
  await press('Continue with email');
  await newcomer.signUp('nora@kiv.test');
  await page.reload();
  await logButton.waitFor();
  assert.equal((await diary.meals()).length, 1);
});

test('whatever goes wrong is told, and the newcomer goes on with what was typed', async (t) => {
  const newcomer = await meetNewcomer(t);
  const { page, press, cutServices, restoreServices } = newcomer;
  const typed = (label: string) => page.getByLabel(label).inputValue();
  await newcomer.start();

  await newcomer.jumpTo('PreDefinedMealSnap', { selectedPreDefinedMeal: 'STUFFED_PEPPERS' });
  await cutServices();
  await press('take photo');
  await page.getByText('We couldn’t read your photo. Please try again.').waitFor();
  await restoreServices();
  await press('take photo');
  await newcomer.button('Continue').waitFor();

  await newcomer.jumpTo('CreateAccount');
  await (await newcomer.openGooglePicker()).close();
  await page.getByText('Sign in was canceled.').waitFor();
  await (await newcomer.openGooglePicker()).getByText('Fiona Sample').click();
  await page.getByText('This account is already in use.').waitFor();

  await press('Continue with email');
  await page.getByLabel('Email address input').fill('fiona@kiv.test');
  await page.getByLabel('Password input').fill('eight888');
  await cutServices();
  await press('Create account');
  await page.getByText('You seem to be offline.').waitFor();
  await restoreServices();
  await press('Create account');
  await page.getByText('This email address already has an account.').waitFor();
  assert.equal(await typed('Password input'), 'eight888');

  // The account is made, but the answer gets lost.
  await page.route(
    /accounts:signUp/,
    async (route) => {
      await route.fetch();
      await route.abort('connectionreset');
    },
    { times: 1 },
  );
  await page.getByLabel('Email address input').fill('Nora@kiv.test');
  await press('Create account');
  await page.getByText('You seem to be offline.').waitFor();
  await press('Create account');
  await page.getByText('What should I call you?').waitFor();

  await press('Go back');
  await press('Go back');
  await press('Log in');
  await press('Yes');
  await press('Start for free');
  await page.getByText('built on').waitFor();
});
