import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { openApp } from './support/app.ts';
import { waitForMessage } from './support/messages.ts';
import { fakeCamera } from './support/fake-camera.ts';
import { signIn } from './support/sign-in.ts';
import { tapTwice } from './support/tap-twice.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const press = (page: Page, name: string | RegExp) => button(page, name).click();

/** Opens a test meal from the diary, and reads its instructions to the end. */
async function readInstructions(page: Page, meal: 'breakfast' | 'lunch') {
  await press(page, new RegExp(`Eat & log your ${meal} muffins`));
  await page.getByText('Read the ingredients on the pack first.').waitFor();
  await press(page, 'Next page');
  await press(page, 'Next page');
  await press(page, 'I understand');
  for (const step of ['Step 1', 'Step 2', 'Step 3']) {
    await page.getByText(step).waitFor();
    await press(page, 'Next page');
  }
  await press(page, 'Scan barcode to start');
}

test('a test breakfast is logged only once despite network errors, and can be corrected and undone', async (t) => {
  const camera = fakeCamera(t);
  await camera.showBarcode('MEAL66', 'Code128');
  const { page, control } = await openApp(t, camera);
  await signIn(page, 'tessa@kiv.test');
  await readInstructions(page, 'breakfast');
  await tapTwice(button(page, 'Confirm time'));
  await page.getByRole('radio', { name: 'Yes, I ate the whole amount' }).click();
  await tapTwice(button(page, 'Confirm amount'));
  await press(page, "What's next?");
  await page.getByText('Fast for 4 hours').last().waitFor();

  for (const fault of ['offline', 'lost-answer']) {
    await control({ fault, path: 'POST *meals', times: 1 });
    const failure = page.waitForEvent('requestfailed');
    await press(page, 'Got it');
    await failure;
    await waitForMessage(page, 'Network error');
  }
  await button(page, 'Got it').dblclick();
  await button(page, /Fast until/).waitFor();
  const logged = page.getByRole('button', { name: /Breakfast muffins/ });
  assert.equal(await logged.count(), 1);

  await logged.click();
  await press(page, 'Edit this task');
  await press(page, 'Update meal quantity');
  await page.getByRole('radio', { name: '1.5 out of 2 muffins' }).click();
  await control({ fault: 'offline', path: '/meals', times: 1 });
  for (const word of ['Network error', 'Task details updated']) {
    await press(page, 'Adjust quantity');
    await press(page, 'Update');
    await waitForMessage(page, word);
  }

  const takeBack = async () => {
    await press(page, 'Edit this task');
    await press(page, 'Mark as incomplete');
    await press(page, 'Confirm');
  };
  await control({ fault: 'offline', path: 'DELETE *meals' });
  await takeBack();
  await waitForMessage(page, 'Network error');
  await control({ fault: 'none' });
  await takeBack();
  await button(page, /Eat & log your breakfast muffins/).waitFor();
});

test('a member who can eat too little of a test meal is sent to the support chat', async (t) => {
  const camera = fakeCamera(t);
  await camera.showBarcode('SOMETHING ELSE', 'Code128');
  const { page } = await openApp(t, camera);
  await signIn(page, 'tessa@kiv.test');
  await readInstructions(page, 'lunch');
  await press(page, "Can't scan the barcode?");
  await page.getByRole('radio', { name: 'MEAL-11' }).click();
  await press(page, 'Select meal');
  await press(page, 'Confirm time');
  await page.getByRole('radio', { name: 'No, I need to adjust the quantity' }).click();
  await press(page, 'Adjust quantity');
  await press(page, "Yes I'm sure");
  await page.getByRole('radio', { name: '1 out of 3 muffins' }).click();
  await press(page, 'Adjust quantity');
  const chat = page.context().waitForEvent('page');
  await press(page, 'Contact us');
  assert.match((await chat).url(), /support-chat/);
  await button(page, /Lunch muffins/).waitFor();
});
