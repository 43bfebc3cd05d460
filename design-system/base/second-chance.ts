import { useEffect, useEffectEvent } from 'react';

/**
 * Minimum time between two retries, in milliseconds. Otherwise, a member who quickly changes screens could
 * overload a server that is already too busy.
 */
const PAUSE_MS = 3000;

const listeners = new Set<() => void>();
let lastChance = -Infinity;
let nextChance: ReturnType<typeof setTimeout> | undefined;

/**
 * Calls `listener` when failed requests may work again, such as when the network is back or the member
 * returns to the app. Returns a function that removes the listener.
 */
export function onRetry(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Calls the listeners, at most once every `PAUSE_MS`. */
export function retryFailed() {
  nextChance ??= setTimeout(
    () => {
      nextChance = undefined;
      lastChance = performance.now();
      listeners.forEach((listener) => listener());
    },
    Math.max(0, lastChance + PAUSE_MS - performance.now()),
  );
}

/**
 * Calls `tryAgain` when something that has failed may work again. Queries of the services are repeated
 * without this hook.
 */
export function useSecondChance(hasFailed: boolean, tryAgain: () => void) {
  const takeChance = useEffectEvent(tryAgain);
  useEffect(() => (hasFailed ? onRetry(() => takeChance()) : undefined), [hasFailed]);
}
