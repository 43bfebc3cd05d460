import { splashHidden } from '~/platform/splash';

const LONGEST_WAIT_MS = 1000;

/** Between its first frames a screen looks idle too, and whoever presses something then would have to wait. */
const TIME_TO_SETTLE_MS = 500;

const settle = () => new Promise<void>((resolve) => setTimeout(resolve, TIME_TO_SETTLE_MS));

let firstScreenSettled = splashHidden.then(settle);

/** For a screen that only makes way for the first one: holds such work up until it has gone. */
export function holdUpIdleWork(): () => void {
  let letGo = () => {};
  const gone = new Promise<void>((resolve) => {
    letGo = resolve;
  });
  firstScreenSettled = gone.then(settle);
  return letGo;
}

async function waitForFirstScreen() {
  let awaited;
  do {
    awaited = firstScreenSettled;
    await awaited;
  } while (awaited !== firstScreenSettled);
}

/** Runs work that nobody waits for: once the first screen has come to rest and there is nothing to draw. */
export function whenIdle(work: () => void): () => void {
  let isCancelled = false;
  const run = () => {
    if (!isCancelled) work();
  };
  void waitForFirstScreen().then(() => {
    if (typeof requestIdleCallback === 'function') requestIdleCallback(run, { timeout: LONGEST_WAIT_MS });
    else setTimeout(run);
  });
  return () => {
    isCancelled = true;
  };
}
