import { startInteraction } from '~/platform/deferred-work';

let endTransition = () => {};

function beginTransition() {
  endTransition();
  endTransition = startInteraction();
}

/** Lets deferred work wait until the screens have come to rest. */
export const transitionListeners = {
  // A new screen is laid out before it moves, which takes a slow phone a while.
  focus: beginTransition,
  transitionStart: beginTransition,
  transitionEnd: () => endTransition(),
};
