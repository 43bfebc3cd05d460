import { useCallback, useRef } from 'react';

/** Returns the action for a press. Those that follow in quick succession are left out. */
export function useFirstPress<Arguments extends unknown[]>(
  action: (...given: Arguments) => void,
  pauseMs = 500,
) {
  const lastPress = useRef(-Infinity);
  return useCallback(
    (...given: Arguments) => {
      const now = performance.now();
      const isFirst = now - lastPress.current >= pauseMs;
      lastPress.current = now;
      if (isFirst) action(...given);
    },
    [action, pauseMs],
  );
}

/** For rows that open a screen, which takes a moment to come. */
export const OPENS_ONCE_IN_MS = 1000;
