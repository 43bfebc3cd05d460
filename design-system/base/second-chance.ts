import { useEffect, useEffectEvent } from 'react';

const listeners = new Set<() => void>();

/** Calls back whenever what failed may work by now: the member comes back to it, or the network does. */
export function onSecondChance(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const giveSecondChance = () => listeners.forEach((listener) => listener());

/** For what asks by itself; the queries of the services are asked again without it. */
export function useSecondChance(hasFailed: boolean, tryAgain: () => void) {
  const takeChance = useEffectEvent(tryAgain);
  useEffect(() => (hasFailed ? onSecondChance(() => takeChance()) : undefined), [hasFailed]);
}
