import type { Locator } from 'playwright-core';

import { timeUntil } from '../e2e/support/slow-phone.ts';
import { median } from './figures.ts';

/**
 * Presses the keys one by one in a field that has the focus. Returns the median time until the field changes,
 * in milliseconds.
 */
export async function timeKeys(field: Locator, keys: readonly string[], pauseMs = 0): Promise<number> {
  const page = field.page();
  const times = [];
  for (const key of keys) {
    const isChanged = await field.evaluateHandle((input: HTMLInputElement) => {
      const before = input.value;
      return () => input.value !== before;
    });
    times.push(await timeUntil(page, isChanged, () => page.keyboard.press(key)));
    await page.waitForTimeout(pauseMs);
  }
  return median(times);
}
