import { useCallback, useEffect, useRef } from 'react';

/** Gives a function that tells whether the component is mounted: false while it is first drawn and once it is gone. */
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
