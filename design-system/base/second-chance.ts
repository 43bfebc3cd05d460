import { useEffect, useEffectEvent } from 'react';

/** However fast the member goes from screen to screen: what fails because it is asked too much must come to rest. */
const PAUSE_MS = 3000;

const listeners = new Set<() => void>();
let lastChance = -Infinity;
let nextChance: ReturnType<typeof setTimeout> | undefined;

/** Calls back whenever what failed may work by now: the member comes back to it, or the network does. */
export function onSecondChance(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** At once, or when the pause since the last one is over. */
export function giveSecondChance() {
  nextChance ??= setTimeout(
    () => {
      nextChance = undefined;
      lastChance = performance.now();
      listeners.forEach((listener) => listener());
    },
    Math.max(0, lastChance + PAUSE_MS - performance.now()),
  );
}

/** For what asks by itself; the queries of the services are asked again without it. */
export function useSecondChance(hasFailed: boolean, tryAgain: () => void) {
  const takeChance = useEffectEvent(tryAgain);
  useEffect(() => (hasFailed ? onSecondChance(() => takeChance()) : undefined), [hasFailed]);
}
