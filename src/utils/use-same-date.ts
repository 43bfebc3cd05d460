import { useMemo } from 'react';

/**
 * Returns the same object as long as the time is the same. With a new `Date` on each render, a service hook
 * would repeat a failing request endlessly.
 */
export function useSameDate(date: Date): Date {
  const time = date.getTime();
  return useMemo(() => new Date(time), [time]);
}
