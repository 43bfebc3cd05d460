import { useEffect, useState } from 'react';

/** How many of the moments have passed: milliseconds since the start, in order. */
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
