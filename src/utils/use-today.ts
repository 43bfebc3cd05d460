import { useFocusEffect } from '@react-navigation/native';
import { isToday, startOfToday } from 'date-fns';
import { useCallback, useState } from 'react';

/** When the local day began. Whoever comes back to the screen on another day sees that one. */
export function useToday(): Date {
  const [today, setToday] = useState(startOfToday);
  useFocusEffect(useCallback(() => setToday((before) => (isToday(before) ? before : startOfToday())), []));
  return today;
}
