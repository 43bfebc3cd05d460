import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { openApp } from './support/app.ts';
import { openCamera, type FakeCamera } from './support/open-camera.ts';
import { choosePhoto, discardMeal } from './support/photographed-meal.ts';
import { signIn } from './support/sign-in.ts';

const ingredient = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) });
const showStirFry = (camera: FakeCamera) => camera.showMeal('stir-fry');
const STIR_FRY = 'Stir-fry with teriyaki sauce and brown rice';

test('a photo opens the confirm screen with its title at once, even if the shutter is pressed twice', async (t) => {
  const { page, shutter } = await openCamera(t, showStirFry, { recognition_pause: 2000 });
  const uploads: string[] = [];
  page.on('request', (request) => request.method() === 'PUT' && uploads.push(request.url()));

  const nextFrame = shutter.evaluate(
    (button) =>
      new Promise<string>((resolve) => {
        const look = () => resolve(getComputedStyle(button.firstElementChild!).transform);
        button.addEventListener('mousedown', () => requestAnimationFrame(look), { once: true });
      }),
  );
  await shutter.dblclick();
  assert.match(await nextFrame, /^matrix\(0\.9/, 'The shutter doesn’t look pressed in the next frame');
  await page.getByText(STIR_FRY).waitFor();
  assert.equal(await ingredient(page, 'Tofu').count(), 0);
  await ingredient(page, 'Tofu').waitFor();
  assert.equal(uploads.length, 1);
  const photo = page.locator('img[src^="blob:"]');
  const size = await photo.evaluate((image: HTMLImageElement) => [image.naturalWidth, image.naturalHeight]);
  assert.deepEqual(size, [1500, 1125]);
});

test('a photo from the gallery can be sent again, and choosing none leaves the camera on', async (t) => {
  const { page, shutter, control } = await openCamera(t, showStirFry);
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByTestId('photo-roll').click(),
  ]);
  await chooser.setFiles([]);
  await shutter.click();
  await page.getByText(STIR_FRY).waitFor();
  await discardMeal(page);

  await control({ recognition: 'error' });
  await choosePhoto(page, 'granola-bar');
  await page.getByText('We couldn’t read your photo.').waitFor();
  await control({ recognition: 'normal' });
  await page.getByText('Try again', { exact: true }).click();
  await ingredient(page, 'Granola bar').waitFor();
});

test('ingredients of an abandoned photo don’t appear in the next meal', async (t) => {
  const { page, shutter } = await openCamera(t, showStirFry, { recognition_pause: 1500 });
  await shutter.click();
  await page.getByText(STIR_FRY).waitFor();
  await discardMeal(page);
  await shutter.click();
  await page.getByText(STIR_FRY).waitFor();
  await ingredient(page, 'Tofu').first().waitFor();
  await page.waitForTimeout(2000);
  assert.equal(await ingredient(page, 'Tofu').count(), 1);
});

test('without a camera, the app says why, and the member can still choose a photo', async (t) => {
  const noCamera = await openApp(t);
  await signIn(noCamera.page, 'fiona@kiv.test');
  await noCamera.page.getByTestId('log-button').click();
  await noCamera.page.getByText('No camera found').waitFor();
  await noCamera.page.getByText('OK', { exact: true }).click();
  await choosePhoto(noCamera.page, 'granola-bar');
  await noCamera.page.getByText('Log meal').waitFor();

  // Without `--use-fake-ui-for-media-stream`, the browser doesn't grant access to the camera.
  const { page } = await openApp(t, { browserArguments: ['--use-fake-device-for-media-stream'] });
  await signIn(page, 'fiona@kiv.test');
  await page.getByTestId('log-button').click();
  await page.getByText('Not now').click();
  await page.getByTestId('log-button').click();
  await page.getByText('Open settings').click();
  await choosePhoto(page, 'granola-bar');
  await page.getByText('Log meal').waitFor();
});

test('after any error with a photo, the member can send it again or take another one', async (t) => {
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
      await page.getByText('Dismiss').click();
      await failure.waitFor({ state: 'detached' });
    });
  }
  await shutter.click();
  await failure.waitFor();
  const eatenBy = Date.now();
  await control({ recognition: 'normal' });
  await page.getByText('Try again', { exact: true }).click();
  await page.getByText(STIR_FRY).waitFor();
  assert.equal(await failure.count(), 0);
  const logged = page.waitForRequest(/\/v3\/meals\/$/);
  await page.getByText('Log meal').click();
  const { start_at } = (await logged).postDataJSON() as { start_at: string };
  assert.ok(Date.parse(start_at) < eatenBy, 'The meal has the time of the second attempt, not of the photo');
});

test('if no ingredients were recognised, the member can try again', async (t) => {
  const { page, shutter, control } = await openCamera(t, showStirFry);
  for (const recognition of ['no-servings', 'ends-early']) {
    await t.test(recognition, async () => {
      await control({ recognition });
      await shutter.click();
      await page.getByText(STIR_FRY).waitFor();
      await control({ recognition: 'normal' });
      const asked = page.waitForRequest(/meal-from-photo/);
      await page.getByText('Try again').click();
      // The app has to send a web address: the backend can't load a photo from the phone's memory.
      assert.match(new URL((await asked).url()).searchParams.get('imageUrl') ?? '', /^http/);
      await ingredient(page, 'Tofu').waitFor();
      await discardMeal(page);
    });
  }
  await control({ recognition: 'not-identified' });
  await shutter.click();
  await page.getByText('Unidentified meal').waitFor();
  await page.getByText('Log meal').waitFor();
});
