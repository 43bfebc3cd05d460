import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

interface Query {
  isError: boolean;
  refetch: () => unknown;
}

/** Asks again for what failed when the member comes back: tabs stay mounted, and would show the failure for good. */
export function useRetryOnFocus({ isError, refetch }: Query) {
  const hasFailed = useRef(isError);
  useEffect(() => {
    hasFailed.current = isError;
  }, [isError]);
  useFocusEffect(
    useCallback(() => {
      if (hasFailed.current) refetch();
    }, [refetch]),
  );
}
