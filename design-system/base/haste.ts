/** A thumb that taps twice does so within these milliseconds and points. */
const HASTE = 500;
const FINGER = 24;

interface Press {
  control: unknown;
  /** When the control was first drawn. */
  since?: number;
  at: number;
  x: number;
  y: number;
}

let last: Press | undefined;
/** When each action was last pressed for. */
let actions = new WeakMap<object, number>();

/**
 * Presses in one place are all meant for the control that the first one found there. Another one has come meanwhile,
 * with a new page, a sheet, or a screen that was closed: whoever presses it within a moment hasn't seen it yet.
 */
export function isHasty(press: Press) {
  const { control, since = 0, at, x, y } = press;
  const isMeantForLast =
    last !== undefined &&
    at - Math.max(last.at, since) < HASTE &&
    Math.hypot(x - last.x, y - last.y) < FINGER;
  if (isMeantForLast && control !== last?.control) return true;
  last = press;
  return false;
}

/** A press leads on only as it ends, and some thumbs rest: the time for the next one begins then. */
export function endPress(control: unknown, at: number) {
  if (last && last.control === control) last = { ...last, at };
}

/** Whether the same action was pressed for a moment ago. */
export function isRepeated(action: object, pauseMs = HASTE) {
  const now = performance.now();
  const before = actions.get(action) ?? -Infinity;
  actions.set(action, now);
  return now - before < pauseMs;
}

/** Another screen or sheet comes into view. Nobody has seen what is on it, though it may have been drawn long ago. */
export function noteView() {
  if (last) last = { ...last, at: performance.now() };
}

/** What is pressed next is meant, however soon. */
export function endHaste() {
  last = undefined;
  actions = new WeakMap();
}
