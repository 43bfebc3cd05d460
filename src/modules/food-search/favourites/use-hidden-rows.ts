import { useCallback, useState } from 'react';

/** Hides a row while the server removes it from the favourites. If that fails, the row comes back. */
export function useHiddenRows() {
  const [hidden, setHidden] = useState<ReadonlySet<string>>(new Set());
  const isHidden = useCallback((id: string) => hidden.has(id), [hidden]);
  const hideDuring = useCallback((id: string, change: Promise<unknown>) => {
    setHidden((before) => new Set([...before, id]));
    const show = () => setHidden((before) => new Set([...before].filter((other) => other !== id)));
    change.then(show, show);
  }, []);
  return { isHidden, hideDuring };
}
