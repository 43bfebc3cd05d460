import assert from 'node:assert/strict';
import { test } from 'node:test';

import { photographMeal } from './support/photographed-meal.ts';
import { assertShowsSoon, slowDown, timePress } from './support/slow-phone.ts';

test('on a slow phone a press is visible at once, and a new amount only re-renders its own row', async (t) => {
  const { page, row, quantity, saveButton, logButton } = await photographMeal(t, 'chicken-burrito-bowl');
  await row('Black beans').waitFor();
  await slowDown(page);

  for (const control of [row('Black beans'), logButton]) await assertShowsSoon(() => timePress(control));

  await row('Black beans').click();
  await quantity.fill('2');
  await page.evaluate(() => {
    const redrawn = new Set<string>();
    Object.assign(globalThis, { redrawn });
    const rows = [...document.querySelectorAll('[role=button]')].filter((element) =>
      /×/.test(element.textContent),
    );
    for (const element of rows) {
      const name = element.textContent;
      new MutationObserver(() => redrawn.add(name)).observe(element, {
        attributes: true,
        characterData: true,
        childList: true,
        subtree: true,
      });
    }
  });
  const score = page.waitForResponse(/score-meals/);
  await saveButton.click();
  await score;
  await row('Black beans').getByText('2 ×').waitFor();
  await page.waitForTimeout(1000);
  const redrawn = await page.evaluate(() => [...(globalThis as unknown as { redrawn: Set<string> }).redrawn]);
  assert.match(redrawn.join('; '), /^Black beans[^;]*$/);
});
