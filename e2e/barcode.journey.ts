import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Locator } from 'playwright-core';

import { waitUntilStill } from './support/wait-until-still.ts';
import { holdRequests } from './support/hold-requests.ts';
import { openCamera, type FakeCamera } from './support/open-camera.ts';
import { choosePhoto, discardMeal, watchDiary } from './support/photographed-meal.ts';

test('a barcode can find several foods or none, and an unsupported one shows a message', async (t) => {
  const { page, shutter, camera } = await openCamera(t, (camera) =>
    camera.showBarcode('0295120000003', 'EAN13'),
  );
  const sheet = page.getByRole('dialog');
  await page.getByText("We've found 3 items").waitFor();
  await page.getByText('Granola', { exact: true }).click();
  await sheet.waitFor({ state: 'detached' });
  await page.getByText('Log meal').waitFor();

  await camera.showBarcode('1234567890128', 'EAN13');
  await discardMeal(page);
  await page.getByText('Food & drink').click();
  await page.getByText('Submit').click();
  await page.getByText('Add new item').click();
  await sheet.waitFor({ state: 'detached' });
  await page.getByText('Take a photo of the barcode').waitFor();

  await camera.showBarcode('2222', 'Code128');
  await page.goBack();
  await page.getByText("Looks like we don't support that type of barcode, please try another").waitFor();
  await page.keyboard.press('Escape');
  await shutter.click();
  await page.getByText('Log meal').waitFor();
});

const showPeanutButter = (camera: FakeCamera) => camera.showBarcode('012345678905', 'UPCA');

test('the mouse wheel reaches the end of a food’s sheet, and the camera stops scanning when it is logged', async (t) => {
  const { page } = await openCamera(t, showPeanutButter, { fault: 'slow', path: '/rewards/meal', times: 1 });
  const logButton = page.getByText('Log meal');
  await logButton.waitFor();
  await waitUntilStill(page);
  await page.mouse.move(195, 600);
  await page.mouse.wheel(0, 2000);
  await waitUntilStill(page);
  const box = await logButton.boundingBox();
  assert.ok(box && box.y + box.height < 844, `“Log meal” is out of view, at ${box?.y}`);

  const readers: string[] = [];
  page.on('request', (request) => request.url().includes('/barcode-reader/') && readers.push(request.url()));
  await logButton.click();
  await page.getByText('Time well eaten').waitFor();
  assert.deepEqual(readers, []);
});

test('a late response to a barcode is shown, unless the member has taken a photo since', async (t) => {
  const { page, shutter } = await openCamera(t, showPeanutButter);
  const sheet = page.getByRole('dialog');
  const lookUp = sheet.getByRole('progressbar');
  const food = sheet.getByText('Peanut butter').first();
  const lastAnswer = /score-foods-with-info/;
  const leave = async (content: Locator) => {
    await content.waitFor();
    await page.keyboard.press('Escape');
  };

  await food.waitFor();
  const answerFirst = await holdRequests(page, lastAnswer);
  await leave(food);
  await leave(lookUp);
  await lookUp.waitFor({ state: 'detached' });
  answerFirst();
  await food.waitFor();

  const answerSecond = await holdRequests(page, lastAnswer);
  await leave(food);
  await leave(lookUp);
  await shutter.click();
  await page.getByText('Log meal').waitFor();
  const answered = page.waitForResponse(lastAnswer);
  answerSecond();
  await answered;
  await waitUntilStill(page);
  assert.equal(await sheet.count(), 0);
  assert.equal(await page.getByText('Peanut butter').count(), 0);
});

test('if a barcode couldn’t be looked up, the app tries again', async (t) => {
  const { page, cutServices, restoreServices } = await openCamera(t, showPeanutButter);
  const sheet = page.getByRole('dialog');
  await page.getByText('Peanut butter').first().waitFor();
  await page.keyboard.press('Escape');
  await sheet.waitFor({ state: 'detached' });
  await cutServices();
  await page.getByText('Something went wrong, please try again').waitFor();
  await restoreServices();
  await page.keyboard.press('Escape');
  await page.getByText('Peanut butter').first().waitFor();
});

test('late responses about a scanned food don’t affect the next meal', async (t) => {
  const slowLookUp = { fault: 'slow', path: '/food_catalogue/', times: 1 };
  const app = await openCamera(t, showPeanutButter, slowLookUp);
  const { page, camera, shutter, control } = app;
  const diary = watchDiary(app);
  const sheet = page.getByRole('dialog');
  const logButton = page.getByRole('button', { name: 'Log meal' });
  const leaveCamera = () => page.evaluate('journeyHandle.navigationRef.goBack()');

  await page.getByRole('progressbar').waitFor();
  await camera.showMeal('stir-fry');
  await leaveCamera();
  await page.getByTestId('log-button').click();
  await shutter.click();
  await logButton.waitFor();
  await page.waitForTimeout(4000);
  assert.equal(await sheet.count(), 0);
  assert.equal(await page.getByText('Peanut butter').count(), 0);

  await showPeanutButter(camera);
  await control({ fault: 'slow', path: '/rewards/meal', times: 1 });
  await discardMeal(page);
  await sheet.getByRole('button', { name: 'Log meal' }).click();
  await page.getByText('Meal logged').waitFor();
  await choosePhoto(page, 'acai');
  await page.getByRole('textbox', { name: /Meal name/ }).waitFor();
  await page.waitForTimeout(4000);
  await logButton.click();
  await page.getByText('Time well eaten').waitFor();
  assert.deepEqual((await diary.meals()).map(({ dishes }) => dishes[0]?.servings[0]?.food.name).sort(), [
    'Fruit smoothie',
    'Peanut butter',
  ]);
});
