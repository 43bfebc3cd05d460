import { logIgnored } from './log-ignored';

/** Two taps count as a double tap within this time (in milliseconds) and this distance (in points). */
const HASTE = 500;
const FINGER = 24;

interface Press {
  control: unknown;
  /** When the control was first rendered. */
  since?: number;
  at: number;
  x: number;
  y: number;
}

let last: Press | undefined;
/** Time of the last press for each action. */
let actions = new WeakMap<object, number>();

/**
 * Whether to ignore a press, because it was meant for another control. This happens when a new page or sheet
 * has just appeared under the member's finger. Within a moment, all presses in one place are meant for the
 * control that got the first one.
 */
export function isMeantForLastControl(press: Press) {
  const { control, since = 0, at, x, y } = press;
  const isMeantForLast =
    last !== undefined &&
    at - Math.max(last.at, since) < HASTE &&
    Math.hypot(x - last.x, y - last.y) < FINGER;
  if (isMeantForLast && control !== last?.control) {
    logIgnored('a press that was meant for the control before');
    return true;
  }
  last = press;
  return false;
}

/**
 * Call this when a press ends. Controls react only then, so the time in which further presses are ignored
 * starts here.
 */
export function endPress(control: unknown, at: number) {
  if (last && last.control === control) last = { ...last, at };
}

/** Whether `action` was already pressed less than `pauseMs` ago. Also records this press. */
export function isRepeated(action: object, pauseMs = HASTE) {
  const now = performance.now();
  const before = actions.get(action) ?? -Infinity;
  actions.set(action, now);
  const isAgain = now - before < pauseMs;
  if (isAgain) logIgnored('a repeated press');
  return isAgain;
}

/**
 * Call this when another screen or sheet comes into view. Further presses in the same place are ignored for a
 * moment, even if the controls there were rendered long ago.
 */
export function noteNewView() {
  if (last) last = { ...last, at: performance.now() };
}

/** Forgets earlier presses, so that the next one is accepted at once. */
export function forgetPresses() {
  last = undefined;
  actions = new WeakMap();
}
