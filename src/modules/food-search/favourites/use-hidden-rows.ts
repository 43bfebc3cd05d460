import { useCallback, useState } from 'react';

/** Rows that go at once when the member takes their heart away, and come back if that fails. */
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
