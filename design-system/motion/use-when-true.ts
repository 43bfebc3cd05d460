import { useEffect, useEffectEvent } from 'react';

/** Calls back once, as soon as the condition holds; it must not turn false again. */
export function useWhenTrue(condition: boolean, callback?: () => void) {
  const call = useEffectEvent(() => callback?.());
  useEffect(() => {
    if (condition) call();
  }, [condition]);
}
