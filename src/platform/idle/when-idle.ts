import { splashHidden } from '~/platform/splash';

const LONGEST_WAIT_MS = 1000;

/** Between its first frames a screen looks idle too, and whoever presses something then would have to wait. */
const TIME_TO_SETTLE_MS = 500;

const firstScreenSettled = splashHidden.then(
  () => new Promise<void>((resolve) => setTimeout(resolve, TIME_TO_SETTLE_MS)),
);

/** Runs work that nobody waits for: once the first screen has come to rest and there is nothing to draw. */
export function whenIdle(work: () => void): () => void {
  let isCancelled = false;
  const run = () => {
    if (!isCancelled) work();
  };
  void firstScreenSettled.then(() => {
    if (typeof requestIdleCallback === 'function') requestIdleCallback(run, { timeout: LONGEST_WAIT_MS });
    else setTimeout(run);
  });
  return () => {
    isCancelled = true;
  };
}
