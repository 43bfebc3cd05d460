import { useCallback, useRef } from 'react';

import { isRepeated } from './haste';

/** Returns a function that runs `action`, but ignores further calls in quick succession. */
export function useFirstPress<Arguments extends unknown[]>(
  action: (...given: Arguments) => void,
  pauseMs?: number,
) {
  // Identifies the action, because `action` may be a new function in each render.
  const self = useRef(null);
  return useCallback(
    (...given: Arguments) => {
      if (!isRepeated(self, pauseMs)) action(...given);
    },
    [action, pauseMs],
  );
}

/** The `pauseMs` for rows that open a screen, which takes a moment to appear. */
export const OPENS_ONCE_IN_MS = 1000;
