import { useCallback, useRef } from 'react';

import { isRepeated } from './haste';

/** Returns the action for a press. Those that follow in quick succession are left out. */
export function useFirstPress<Arguments extends unknown[]>(
  action: (...given: Arguments) => void,
  pauseMs?: number,
) {
  // Stands for the action, which may be another function each time that its screen is drawn.
  const self = useRef(null);
  return useCallback(
    (...given: Arguments) => {
      if (!isRepeated(self, pauseMs)) action(...given);
    },
    [action, pauseMs],
  );
}

/** For rows that open a screen, which takes a moment to come. */
export const OPENS_ONCE_IN_MS = 1000;
