/** A thumb that taps twice does so within these milliseconds and points. */
const HASTE = 500;
const FINGER = 24;

interface Press {
  control: unknown;
  at: number;
  x: number;
  y: number;
}

let last: Press | undefined;

/**
 * Quick presses in one place are all meant for the control that the first one found there. Another one has come
 * meanwhile, with a new page, a sheet, or a screen that was closed: whoever presses it hasn't seen it yet.
 */
export function isHasty(press: Press) {
  const isMeantForLast =
    last !== undefined &&
    press.at - last.at < HASTE &&
    Math.hypot(press.x - last.x, press.y - last.y) < FINGER;
  if (isMeantForLast && press.control !== last?.control) return true;
  last = press;
  return false;
}

/** A press leads on only as it ends, and some thumbs rest: the time for the next one begins then. */
export function endPress(control: unknown, at: number) {
  if (last && last.control === control) last = { ...last, at };
}

/** What is pressed next is meant, however soon. */
export function endHaste() {
  last = undefined;
}
