import { useEffect, useState } from 'react';

/**
 * Returns how many of the `moments` have passed. They are in milliseconds since the start, in ascending
 * order.
 */
export function useMomentsPassed(moments: readonly number[], isStarted = true): number {
  const [plan] = useState(moments);
  const [passed, setPassed] = useState(0);

  useEffect(() => {
    if (!isStarted) return;
    const timers = plan.map((moment, index) => setTimeout(() => setPassed(index + 1), moment));
    return () => timers.forEach(clearTimeout);
  }, [plan, isStarted]);

  return passed;
}
