import { useMemo } from 'react';

/**
 * One object for as long as it stands for the same moment. A service hook takes another one for a new question, and
 * would ask a failing service without end.
 */
export function useSameDate(date: Date): Date {
  const time = date.getTime();
  return useMemo(() => new Date(time), [time]);
}
