import { findFocusedRoute, type NavigationState, type PartialState } from '@react-navigation/native';

import type { Tap } from '~/platform/tap-filter';
import { navigationRef } from '~/utils/navigation';

/** The second tap of a double tap comes within these milliseconds and points, while a screen still leaves. */
const HASTE = 400;
const FINGER = 24;

let last: { tap: Tap; screens: NavigationState } | undefined;

/**
 * Whether a tap was meant for the screen that the one before it has just closed. The screen below would take it: two
 * quick taps on the way back would close both.
 */
export function isForClosedScreen(tap: Tap): boolean {
  const screens = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (!screens) return false;
  if (last && isSecondOf(last.tap, tap) && hasClosed(last.screens, screens)) return true;
  last = { tap, screens };
  return false;
}

const isSecondOf = (first: Tap, tap: Tap) =>
  tap.at - first.at < HASTE && Math.hypot(tap.x - first.x, tap.y - first.y) < FINGER;

/** One that went on to a new screen, in place of its own, has closed nothing. */
function hasClosed(before: NavigationState, now: NavigationState) {
  const isAmong = (screens: NavigationState, key?: string) => keysOf(screens).includes(key);
  return !isAmong(now, findFocusedRoute(before)?.key) && isAmong(before, findFocusedRoute(now)?.key);
}

const keysOf = ({ routes }: NavigationState | PartialState<NavigationState>): (string | undefined)[] =>
  routes.flatMap(({ key, state }) => [key, ...(state ? keysOf(state) : [])]);
