import { useFocusEffect } from '@react-navigation/native';
import { addDays, isEqual, startOfToday } from 'date-fns';
import { useCallback, useEffect, useState } from 'react';

import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';

/** Timers may come a little early. */
const PAST_MIDNIGHT_MS = 100;

/** When the local day began. Whoever stays past midnight, or comes back on another day, sees the new one. */
export function useToday(): Date {
  const [today, setToday] = useState(startOfToday);
  // After a flight the same day began at another moment.
  const look = useCallback(
    () => setToday((before) => (isEqual(before, startOfToday()) ? before : startOfToday())),
    [],
  );
  useFocusEffect(look);
  useAppStateEffect({ onForeground: look });
  useEffect(() => {
    const timer = setTimeout(look, addDays(today, 1).getTime() + PAST_MIDNIGHT_MS - Date.now());
    return () => clearTimeout(timer);
  }, [today, look]);
  return today;
}
