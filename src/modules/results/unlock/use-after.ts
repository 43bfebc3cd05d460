import { useEffect, useEffectEvent } from 'react';

/**
 * Calls `act` once, `delay` milliseconds after `isStarted` becomes true, unless the component unmounts
 * before.
 */
export function useAfter(delay: number, act: () => void, isStarted = true) {
  const run = useEffectEvent(act);
  useEffect(() => {
    if (!isStarted) return undefined;
    const timer = setTimeout(() => run(), delay);
    return () => clearTimeout(timer);
  }, [delay, isStarted]);
}
