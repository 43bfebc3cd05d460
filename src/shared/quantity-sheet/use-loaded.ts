import { useCallback, useEffect, useState } from 'react';

/** What the first call gives, or the next one after a failure; `load` must stay the same function. */
export function useLoaded<Data>(load: () => Promise<Data>) {
  const [state, setState] = useState<{ isLoading: boolean; data?: Data }>({ isLoading: true });

  useEffect(() => {
    if (!state.isLoading) return;
    let isGone = false;
    load().then(
      (data) => !isGone && setState({ isLoading: false, data }),
      () => !isGone && setState({ isLoading: false }),
    );
    return () => {
      isGone = true;
    };
  }, [load, state.isLoading]);

  const tryAgain = useCallback(() => setState({ isLoading: true }), []);
  return { ...state, tryAgain };
}
