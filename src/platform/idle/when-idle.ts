import { afterInteractions } from '~/platform/deferred-work';
import { splashHidden } from '~/platform/splash';

const LONGEST_WAIT_MS = 1000;

/** Between its first frames a screen looks idle too, and whoever presses something then would have to wait. */
const TIME_TO_SETTLE_MS = 500;

/** Runs work that nobody waits for: once the screen that asks for it has come to rest and there is nothing to draw. */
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
