import { useEffect, useEffectEvent } from 'react';

/**
 * Calls `callback` as soon as `condition` is true. Don't let `condition` turn false again: this could repeat
 * the call.
 */
export function useWhenTrue(condition: boolean, callback?: () => void) {
  const call = useEffectEvent(() => callback?.());
  useEffect(() => {
    if (condition) call();
  }, [condition]);
}
