import { useCallback, useEffect, useRef } from 'react';

/**
 * Returns a function that checks whether the component is mounted. It returns false during the first render
 * and after unmounting.
 */
export function useIsMounted() {
  const isMounted = useRef(false);

  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  return useCallback(() => isMounted.current, []);
}
