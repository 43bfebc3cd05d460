import type { Locator } from 'playwright-core';

import { waitUntilStill } from './wait-until-still.ts';

/** Pauses between the two taps of an impatient member, in milliseconds. */
const PAUSES = [0, 100, 250, 400];
let taps = 0;

/**
 * Taps the control twice, so quickly that nobody could have seen what the first tap did. Each call uses the
 * next one of `PAUSES`.
 */
export async function tapTwice(control: Locator) {
  await control.click({ trial: true });
  const page = control.page();
  await waitUntilStill(page);
  const { x, y, width, height } = (await control.boundingBox())!;
  await page.mouse.move(x + width / 2, y + height / 2);
  const tap = (clickCount: number) =>
    Promise.all([page.mouse.down({ clickCount }), page.mouse.up({ clickCount })]);
  const pause = PAUSES[taps++ % PAUSES.length]!;
  await Promise.all([tap(1), new Promise((resolve) => setTimeout(resolve, pause)).then(() => tap(2))]);
}

/**
 * Taps the control, and taps again at the moment when another button appears in its place. Returns the text
 * of that button. `whileWaiting` runs after the first tap, and can make the button appear.
 */
export async function tapOnWhatComes(control: Locator, whileWaiting: () => Promise<unknown>) {
  const secondTap = control.evaluate(
    (pressed) =>
      new Promise<string | null>((resolve) => {
        const { x, y, width, height } = pressed.getBoundingClientRect();
        const [clientX, clientY] = [x + width / 2, y + height / 2];
        const watch = () => {
          const found = document.elementFromPoint(clientX, clientY)?.closest('[role=button]');
          if (!found || found === pressed) return void requestAnimationFrame(watch);
          for (const type of ['mousedown', 'mouseup', 'click']) {
            const buttons = type === 'mousedown' ? 1 : 0;
            const options = { bubbles: true, cancelable: true, detail: 2, clientX, clientY, buttons };
            found.dispatchEvent(new MouseEvent(type, options));
          }
          resolve(found.textContent);
        };
        watch();
      }),
  );
  await control.click();
  await whileWaiting();
  return secondTap;
}
