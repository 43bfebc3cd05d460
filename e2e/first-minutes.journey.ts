import assert from 'node:assert/strict';
import { test } from 'node:test';

import { waitUntilStill } from './support/wait-until-still.ts';
import { holdRequests } from './support/hold-requests.ts';
import { meetNewcomer } from './support/newcomer.ts';

test('a newcomer’s first meal is kept in their new account, even if they tap everything twice', async (t) => {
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
  await press('I’m in');
  await newcomer.answerQuiz();

  const picker = await newcomer.openGooglePicker();
  await picker.getByText('Nora New').click();
  await page.getByRole('heading', { name: 'What should I call you?' }).waitFor();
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

  await page.getByTestId('log-button').waitFor();
  await waitUntilStill(page);
  await page.getByTestId('log-button').click();
  await page.getByTestId('shutter-button').click();
  await press('Log meal');
  await page.getByText('Time well eaten').waitFor();
  await press('Continue');
  await page.getByText('You collected').waitFor();
  await press('Continue');
  await page.getByTestId('log-button').waitFor();
});

test('after a restart, a newcomer continues at a sensible place, and no meal is saved twice', async (t) => {
  const newcomer = await meetNewcomer(t);
  const { page, press, diary } = newcomer;
  const logButton = page.getByTestId('log-button');
  const shutter = page.getByTestId('shutter-button');
  await newcomer.start();
  await newcomer.jumpTo('SnapOrPreDefinedMeal');
  await newcomer.button('Select photo from gallery').waitFor();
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

test('each error shows a message, and the newcomer’s input is kept', async (t) => {
  const newcomer = await meetNewcomer(t);
  const { page, press, control, cutServices, restoreServices } = newcomer;
  const typed = (label: string) => page.getByLabel(label).inputValue();
  await newcomer.start();

  await newcomer.jumpTo('PreDefinedMealSnap', { selectedPreDefinedMeal: 'STUFFED_PEPPERS' });
  await waitUntilStill(page);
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

  // The account is created, but the response is lost.
  await control({ fault: 'lost-answer', path: 'accounts:signUp', times: 1 });
  await page.getByLabel('Email address input').fill('Nora@kiv.test');
  await press('Create account');
  await page.getByText('You seem to be offline.').waitFor();
  const letGo = await holdRequests(page, /accounts:lookup/);
  await press('Create account');
  await press('Go back');
  await waitUntilStill(page);
  letGo();
  await page.getByText('What should I call you?').waitFor();

  await press('Go back');
  await press('Continue with Google');
  await page.getByText('You already have an account').waitFor();
  await press('OK');
  await press('Go back');
  await press('Continue with email');
  await page.getByLabel('Email address input').fill('norah@kiv.test');
  await page.getByLabel('Password input').fill('eight888');
  await press('Create account');
  await page.getByText('You signed up with nora@kiv.test.').waitFor();
  await press('OK');
  await press('Go back');
  await press('Go back');
  await press('Log in');
  await press('Yes');
  await press('Start for free');
  await page.getByText('built on').waitFor();
});
