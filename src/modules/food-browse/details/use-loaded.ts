import { useEffect, useEffectEvent, useState } from 'react';

import { useAppDispatch, type AppDispatch } from '~/store/store';

interface Loaded<Result> {
  result?: Result;
  isLoading: boolean;
}

/** What a thunk answers for the screen that asks, once. An answer that comes after the screen has closed is dropped. */
export function useLoaded<Result>(load: (dispatch: AppDispatch) => Promise<Result>): Loaded<Result> {
  const dispatch = useAppDispatch();
  const [loaded, setLoaded] = useState<Loaded<Result>>({ isLoading: true });
  const start = useEffectEvent(() => load(dispatch));

  useEffect(() => {
    let isClosed = false;
    start().then(
      (result) => isClosed || setLoaded({ result, isLoading: false }),
      () => isClosed || setLoaded({ isLoading: false }),
    );
    return () => {
      isClosed = true;
    };
  }, []);
  return loaded;
}
