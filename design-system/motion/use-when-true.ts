import { useEffect, useRef } from 'react';

/** Calls back once, as soon as the condition holds; it must not turn false again. */
export function useWhenTrue(condition: boolean, callback?: () => void) {
  const latest = useRef(callback);
  useEffect(() => {
    latest.current = callback;
  });

  useEffect(() => {
    if (condition) latest.current?.();
  }, [condition]);
}
