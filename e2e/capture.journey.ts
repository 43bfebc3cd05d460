import assert from 'node:assert/strict';
import { test, type TestContext } from 'node:test';

import type { Page } from 'playwright-core';

import { openApp } from './support/app.ts';
import { fakeCamera } from './support/fake-camera.ts';
import { choosePhoto } from './support/photographed-meal.ts';
import { signIn } from './support/sign-in.ts';

type FakeCamera = ReturnType<typeof fakeCamera>;

/** Brings a member to the camera with something before it. */
async function openCamera(
  t: TestContext,
  putBefore: (camera: FakeCamera) => Promise<unknown>,
  changes: Record<string, string | number> = {},
) {
  const camera = fakeCamera(t);
  await putBefore(camera);
  const app = await openApp(t, { browserArguments: camera.browserArguments });
  await app.control(changes);
  const { page } = app;
  await signIn(page, 'fiona@kiv.test');
  await page.getByTestId('log-button').click();
  const shutter = page.getByTestId('shutter-button');
  await shutter.waitFor();
  return { ...app, camera, shutter };
}

const ingredient = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) });
const showStirFry = (camera: FakeCamera) => camera.showMeal('stir-fry');
const STIR_FRY = 'Stir-fry with teriyaki sauce and brown rice';

test('a photo opens the confirm screen with its title at once, however often the shutter is pressed', async (t) => {
  const { page, shutter } = await openCamera(t, showStirFry, { recognition_pause: 2000 });
  const uploads: string[] = [];
  page.on('request', (request) => request.method() === 'PUT' && uploads.push(request.url()));

  await shutter.dblclick();
  await page.getByText(STIR_FRY).waitFor();
  assert.equal(await ingredient(page, 'Tofu').count(), 0);
  await ingredient(page, 'Tofu').waitFor();
  assert.equal(uploads.length, 1);
  const photo = page.locator('img[src^="blob:"]');
  const size = await photo.evaluate((image: HTMLImageElement) => [image.naturalWidth, image.naturalHeight]);
  assert.deepEqual(size, [1500, 1125]);
});

test('a photo from the gallery is logged like any other, and none chosen leaves the camera on', async (t) => {
  const { page, shutter } = await openCamera(t, showStirFry);
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByTestId('photo-roll').click(),
  ]);
  await chooser.setFiles([]);
  await shutter.click();
  await page.getByText(STIR_FRY).waitFor();
  await page.goBack();

  await choosePhoto(page, 'granola-bar');
  await ingredient(page, 'Granola bar').waitFor();
});

test('nothing of a photo that was left behind turns up in the next one', async (t) => {
  const { page, shutter } = await openCamera(t, showStirFry, { recognition_pause: 1500 });
  await shutter.click();
  await page.getByText(STIR_FRY).waitFor();
  await page.goBack();
  await shutter.click();
  await page.getByText(STIR_FRY).waitFor();
  await ingredient(page, 'Tofu').first().waitFor();
  await page.waitForTimeout(2000);
  assert.equal(await ingredient(page, 'Tofu').count(), 1);
});

test('without the camera the member is told why, and can still choose a photo', async (t) => {
  const { page } = await openApp(t);
  await signIn(page, 'fiona@kiv.test');
  await page.getByTestId('log-button').click();
  await page.getByText('Not now').click();
  await page.getByTestId('log-button').click();
  await page.getByText('Open settings').click();
  await choosePhoto(page, 'granola-bar');
  await page.getByText('Log meal').waitFor();
});

test('whatever goes wrong with a photo, the member is told and takes another one', async (t) => {
  const { page, shutter, control, cutServices, restoreServices } = await openCamera(t, showStirFry);
  const failure = page.getByText('We couldn’t read your photo. Please try again.');
  const troubles: Record<string, () => Promise<unknown>> = {
    'no network': cutServices,
    'no address to send it to': () => control({ fault: '500', path: '/upload-url', times: 1 }),
    'a refused upload': () => control({ fault: '403', path: '/photo-store/', times: 1 }),
    'an upload that breaks off': () => control({ fault: 'offline', path: '/photo-store/', times: 1 }),
    'no way to the recognition': () => control({ fault: 'offline', path: '/v3/meal-from-photo', times: 1 }),
    'a recognition that fails': () => control({ recognition: 'error' }),
  };
  for (const [name, bring] of Object.entries(troubles)) {
    await t.test(name, async () => {
      await bring();
      await shutter.click();
      await failure.waitFor();
      await restoreServices();
      await failure.waitFor({ state: 'detached' });
    });
  }
  await control({ recognition: 'normal' });
  await shutter.click();
  await page.getByText(STIR_FRY).waitFor();
});

test('a recognition without ingredients leaves a way on', async (t) => {
  const { page, shutter, control } = await openCamera(t, showStirFry);
  for (const recognition of ['no-servings', 'ends-early']) {
    await t.test(recognition, async () => {
      await control({ recognition });
      await shutter.click();
      await page.getByText(STIR_FRY).waitFor();
      await control({ recognition: 'normal' });
      await page.getByText('Try again').click();
      await ingredient(page, 'Tofu').waitFor();
      await page.goBack();
    });
  }
  await control({ recognition: 'not-identified' });
  await shutter.click();
  await page.getByText('Unidentified meal').waitFor();
  await page.getByText('Log meal').waitFor();
});

test('a barcode finds several foods, none or one, and one that is no food’s is told', async (t) => {
  const { page, shutter, camera } = await openCamera(t, (camera) =>
    camera.showBarcode('0295120000003', 'EAN13'),
  );
  const sheet = page.getByRole('dialog');
  await page.getByText("We've found 3 items").waitFor();
  await page.getByText('Granola', { exact: true }).click();
  await sheet.waitFor({ state: 'detached' });
  await page.getByText('Log meal').waitFor();

  await camera.showBarcode('1234567890128', 'EAN13');
  await page.goBack();
  await page.getByText('Food & drink').click();
  await page.getByText('Submit').click();
  await page.getByText('Add new item').click();
  await sheet.waitFor({ state: 'detached' });
  await page.getByText('UGCInfo').waitFor();

  await camera.showBarcode('2222', 'Code128');
  await page.goBack();
  await page.getByText("Looks like we don't support that type of barcode, please try another").waitFor();
  await page.keyboard.press('Escape');
  await shutter.click();
  await page.getByText('Log meal').waitFor();
});

const showPeanutButter = (camera: FakeCamera) => camera.showBarcode('012345678905', 'UPCA');

test('a single food is logged from its sheet, and the camera scans nothing more', async (t) => {
  const { page } = await openCamera(t, showPeanutButter, { fault: 'slow', path: '/rewards/meal', times: 1 });
  const logButton = page.getByText('Log meal');
  await logButton.waitFor();
  const readers: string[] = [];
  page.on('request', (request) => request.url().includes('/barcode-reader/') && readers.push(request.url()));
  await logButton.click();
  await page.getByText('Time well eaten').waitFor();
  assert.deepEqual(readers, []);
});

test('the late answer to a barcode is shown, unless a photo was taken since', async (t) => {
  const slowLookUps = { fault: 'slow', path: '/food_catalogue/', times: 2 };
  const { page, shutter } = await openCamera(t, showPeanutButter, slowLookUps);
  const sheet = page.getByRole('dialog');
  const closeSheet = async () => {
    await sheet.waitFor();
    await page.keyboard.press('Escape');
    await sheet.waitFor({ state: 'detached' });
  };
  await closeSheet();
  await page.getByText('Peanut butter').first().waitFor();
  await closeSheet();

  await closeSheet();
  await shutter.click();
  await page.getByText('Log meal').waitFor();
  await page.waitForTimeout(4000);
  assert.equal(await sheet.count(), 0);
  assert.equal(await page.getByText('Peanut butter').count(), 0);
});

test('a barcode that could not be looked up is looked up again', async (t) => {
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
