import { useFocusEffect } from '@react-navigation/native';
import { isToday, startOfToday } from 'date-fns';
import { useCallback, useState } from 'react';

import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';

/** When the local day began. Whoever comes back to the screen, or to the app, on another day sees that one. */
export function useToday(): Date {
  const [today, setToday] = useState(startOfToday);
  const look = useCallback(() => setToday((before) => (isToday(before) ? before : startOfToday())), []);
  useFocusEffect(look);
  useAppStateEffect({ onForeground: look });
  return today;
}
