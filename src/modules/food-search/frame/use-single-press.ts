import { useCallback, useRef } from 'react';

const PAUSE_MS = 1000;

/** Returns the action for a press. Those that follow in quick succession are left out. */
export function useSinglePress<Arguments extends unknown[]>(action: (...given: Arguments) => void) {
  const lastPress = useRef(-Infinity);
  return useCallback(
    (...given: Arguments) => {
      const now = Date.now();
      const isFirst = now - lastPress.current >= PAUSE_MS;
      lastPress.current = now;
      if (isFirst) action(...given);
    },
    [action],
  );
}
