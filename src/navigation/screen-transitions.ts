import { startInteraction } from '~/platform/deferred-work';

let endTransition = () => {};

/** Lets deferred work wait until the screens have come to rest. */
export const transitionListeners = {
  transitionStart() {
    endTransition();
    endTransition = startInteraction();
  },
  transitionEnd: () => endTransition(),
};
