import assert from 'node:assert/strict';

import type { JSHandle, Locator, Page } from 'playwright-core';

/** How many times slower a phone is than this machine. */
const SLOWDOWN = 4;

const LONGEST_WAIT_MS = 60_000;

/** In milliseconds. On a slow phone, a press has to be visible within this time, which is two frames. */
export const VISIBLE_WITHIN_MS = 32;

export async function slowDown(page: Page, rate = SLOWDOWN) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate });
}

/**
 * Returns the milliseconds from the touch, or from a key press, until the page draws the first frame in which
 * `isSeen` returns true. With `since: 'pointerup'`, the time starts when the finger is lifted.
 */
export async function timeUntil(
  page: Page,
  isSeen: JSHandle<() => boolean>,
  touch: () => Promise<unknown>,
  since: 'pointerdown' | 'pointerup' = 'pointerdown',
) {
  const watch = await page.evaluateHandle(
    ({ check, pointer, longest }) => {
      const time = new Promise<number>((resolve, reject) => {
        setTimeout(
          () => reject(new Error('Nothing changed on the screen within 60 s of the touch.')),
          longest,
        );
        const waitSince = (touchedAt: number) =>
          requestAnimationFrame((frameAt) => (check() ? resolve(frameAt - touchedAt) : waitSince(touchedAt)));
        for (const type of [pointer, 'keydown'])
          addEventListener(type, ({ timeStamp }) => waitSince(timeStamp), { capture: true, once: true });
      });
      return { time };
    },
    { check: isSeen, pointer: since, longest: LONGEST_WAIT_MS },
  );
  await touch();
  return watch.evaluate(({ time }) => time);
}

/**
 * Runs in the page. Returns a function that tells whether the control, or a part of it, looks different from
 * now.
 */
export function watchLook(control: Element) {
  const parts = [control, ...control.querySelectorAll('*')];
  const look = () =>
    parts
      .map((part) => getComputedStyle(part))
      .map(({ backgroundColor, borderColor, color, opacity, transform }) =>
        [backgroundColor, borderColor, color, opacity, transform].join(' '),
      )
      .join();
  const before = look();
  return () => look() !== before;
}

async function putFingerOn(control: Locator) {
  const page = control.page();
  await control.scrollIntoViewIfNeeded();
  const box = await control.boundingBox();
  if (!box) throw new Error(`${control} is not on the page.`);
  const finger = await page.context().newCDPSession(page);
  const touchPoints = [{ x: box.x + box.width / 3, y: box.y + box.height / 2 }];
  return {
    touch: () => finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints }),
    async leave(type: 'touchEnd' | 'touchCancel') {
      await finger.send('Input.dispatchTouchEvent', { type, touchPoints: [] });
      await finger.detach();
    },
  };
}

/**
 * Returns the milliseconds from a touch until the control looks pressed. Then cancels the touch, so that the
 * control isn't pressed.
 */
export async function timePress(control: Locator): Promise<number> {
  const finger = await putFingerOn(control);
  const looksPressed = await control.evaluateHandle(watchLook);
  const time = await timeUntil(control.page(), looksPressed, finger.touch);
  await finger.leave('touchCancel');
  await control.page().waitForTimeout(100);
  return time;
}

const MOST_TRIES = 100;

/**
 * Repeats a measurement until one is fast enough, and fails after `MOST_TRIES`. One fast result is enough:
 * other work on the machine can only make a press slower.
 */
export async function assertShowsSoon(time: () => Promise<number>) {
  const times: number[] = [];
  do times.push(await time());
  while (times.at(-1)! > VISIBLE_WITHIN_MS && times.length < MOST_TRIES);
  assert.ok(
    times.at(-1)! <= VISIBLE_WITHIN_MS,
    `No press was visible in time. They took ${times.map(Math.round).join(', ')} ms`,
  );
}

const TOUCH_MS = 80;

/**
 * Returns the milliseconds from lifting the finger until the page draws the first frame in which `isSeen`
 * returns true. The finger first stays on the control for a moment, so that the control already looks
 * pressed.
 */
export async function timePressed(control: Locator, isSeen: JSHandle<() => boolean>): Promise<number> {
  const page = control.page();
  const finger = await putFingerOn(control);
  return timeUntil(
    page,
    isSeen,
    async () => {
      await finger.touch();
      await page.waitForTimeout(TOUCH_MS);
      await finger.leave('touchEnd');
    },
    'pointerup',
  );
}
