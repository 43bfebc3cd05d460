import { useFocusEffect } from '@react-navigation/native';
import { addDays, isEqual, startOfToday } from 'date-fns';
import { useCallback, useEffect, useState } from 'react';

import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';

/** Timers can fire a little early. */
const PAST_MIDNIGHT_MS = 100;

/** Returns the start of the local day. Updates at midnight, and when the member returns on another day. */
export function useToday(): Date {
  const [today, setToday] = useState(startOfToday);
  // In another time zone, the same day starts at another moment.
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
