import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { openApp } from './support/app.ts';
import { signIn } from './support/sign-in.ts';

const MOST_STEPS = 40;

/**
 * Returns the name of the focused control, and whether it is visible. Waits up to 60 frames for anything that
 * covers it to disappear.
 */
const readFocus = (page: Page) =>
  page.evaluate(async () => {
    const control = document.activeElement as HTMLElement;
    const isInSight = () => {
      const { left, top, width, height } = control.getBoundingClientRect();
      const seen = document.elementFromPoint(left + width / 2, top + height / 2);
      return seen !== null && (control.contains(seen) || seen.contains(control));
    };
    for (let frame = 0; frame < 60 && !isInSight(); frame += 1) await new Promise(requestAnimationFrame);
    return { name: control.getAttribute('aria-label') ?? control.innerText, isInSight: isInSight() };
  });

/**
 * Presses Tab or Shift+Tab until a control with this name has the focus. Fails if a control on the way isn't
 * visible.
 */
async function reach(page: Page, wanted: RegExp, key: 'Tab' | 'Shift+Tab' = 'Tab') {
  const passed = [];
  while (passed.length < MOST_STEPS) {
    await page.keyboard.press(key);
    const { name, isInSight } = await readFocus(page);
    assert.ok(isInSight, `"${name}" has the focus, but isn’t visible`);
    if (wanted.test(name)) return;
    passed.push(name);
  }
  assert.fail(`No control matches ${wanted}. The focus passed ${passed.join(', ')}`);
}

test('a member can log a meal with the keyboard alone', async (t) => {
  const { page } = await openApp(t);
  await signIn(page, 'rosa@kiv.test');
  await page.getByText('Good morning').waitFor();
  await reach(page, /^Diary$/, 'Shift+Tab');
  await page.keyboard.press('Enter');
  await page.getByText('Reflect on your day').waitFor();

  // The focus doesn't stop at the days of other weeks on the way.
  await reach(page, /^Profile$/);
  await reach(page, /^Add meal$/);
  await page.keyboard.press('Enter');
  await page.getByText('Recent meals').waitFor();
  // The sheet has risen over the camera to show the focused control. "Show less" lowers it again.
  await reach(page, /^Show less$/);
  await page.keyboard.press('Enter');
  await reach(page, /^Take photo$/);
  await reach(page, /^Search foods/);
  await page.keyboard.press('Enter');
  await page.locator('textarea:focus').waitFor();
  await page.keyboard.type('oat');
  await page.getByRole('button', { name: /^Rolled oats/ }).waitFor();
  await reach(page, /^Rolled oats/);
  await page.keyboard.press('Enter');
  const quantity = page.getByRole('textbox', { name: 'Enter quantity' });
  await quantity.waitFor();
  // Once the field has the focus, its text is selected, so that typing replaces it.
  await page.waitForFunction(() => {
    const field = document.activeElement as HTMLInputElement;
    return field.selectionStart !== field.selectionEnd;
  });
  await page.keyboard.type('2');
  assert.equal(await quantity.inputValue(), '2');
  await reach(page, /^Save quantity$/);
  await page.keyboard.press('Enter');
  await quantity.waitFor({ state: 'detached' });
  await page.locator('main:focus:not([data-ring-inside])').waitFor();

  await reach(page, /^Okay$/);
  await page.keyboard.press('ArrowRight');
  await page.keyboard.press('Space');
  await page.getByRole('radio', { name: 'Good', checked: true }).waitFor();
  await reach(page, /^Save Breakfast$/);
  await page.keyboard.press('Enter');
  await page.getByText('has been added to diary').waitFor();
  await page.getByRole('button', { name: /^Rolled oats/ }).waitFor();
});
