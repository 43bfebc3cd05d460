import { useEffect, useEffectEvent } from 'react';

/** Acts once that many milliseconds after the start, unless the screen has been left. */
export function useAfter(delay: number, act: () => void, isStarted = true) {
  const run = useEffectEvent(act);
  useEffect(() => {
    if (!isStarted) return undefined;
    const timer = setTimeout(() => run(), delay);
    return () => clearTimeout(timer);
  }, [delay, isStarted]);
}
