import { splashHidden } from '~/platform/splash';

const LONGEST_WAIT_MS = 1000;

/** Runs work that nobody waits for: once the first screen shows and there is nothing to draw. */
export function whenIdle(work: () => void): () => void {
  let isCancelled = false;
  const run = () => {
    if (!isCancelled) work();
  };
  void splashHidden.then(() => {
    if (typeof requestIdleCallback === 'function') requestIdleCallback(run, { timeout: LONGEST_WAIT_MS });
    else setTimeout(run);
  });
  return () => {
    isCancelled = true;
  };
}
