import type { Locator } from 'playwright-core';

import { comeToRest } from './come-to-rest.ts';

/** Between two taps of an impatient thumb, in milliseconds. */
const PAUSES = [0, 100, 250, 400];
let taps = 0;

/** Taps again before anybody can have seen what the first tap did. Each time the thumb takes another while. */
export async function tapTwice(control: Locator) {
  await control.click({ trial: true });
  const page = control.page();
  await comeToRest(page);
  const { x, y, width, height } = (await control.boundingBox())!;
  await page.mouse.move(x + width / 2, y + height / 2);
  const tap = (clickCount: number) =>
    Promise.all([page.mouse.down({ clickCount }), page.mouse.up({ clickCount })]);
  const pause = PAUSES[taps++ % PAUSES.length]!;
  await Promise.all([tap(1), new Promise((resolve) => setTimeout(resolve, pause)).then(() => tap(2))]);
}
