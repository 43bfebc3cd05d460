import { startInteraction } from '~/platform/deferred-work';

let endTransition = () => {};

function beginTransition() {
  endTransition();
  endTransition = startInteraction();
}

/** Delays deferred work until the transition between two screens has ended. */
export const transitionListeners = {
  // Begins at `focus`, because a slow phone needs some time to lay out a new screen before it moves.
  focus: beginTransition,
  transitionStart: beginTransition,
  transitionEnd: () => endTransition(),
};
