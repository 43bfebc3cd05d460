import { afterInteractions } from '~/platform/deferred-work';
import { splashHidden } from '~/platform/splash';

const LONGEST_WAIT_MS = 1000;

/**
 * A screen also seems idle between its first frames. Work that starts then would delay the response to a
 * press.
 */
const TIME_TO_SETTLE_MS = 500;

/**
 * Runs work that isn't urgent, once the splash screen is hidden, the screen has settled and the app is idle.
 * Returns a function that cancels it.
 */
export function whenIdle(work: () => void): () => void {
  let isCancelled = false;
  const run = () => {
    if (!isCancelled) work();
  };
  const waitUntilIdle = () =>
    afterInteractions(() => {
      if (typeof requestIdleCallback === 'function') requestIdleCallback(run, { timeout: LONGEST_WAIT_MS });
      else run();
    });
  void splashHidden.then(() => afterInteractions(() => setTimeout(waitUntilIdle, TIME_TO_SETTLE_MS)));
  return () => {
    isCancelled = true;
  };
}
