import { startOfToday } from 'date-fns';

import { updateViewingDate } from '~/store/slices/journal';
import { useAppDispatch } from '~/store/store';
import { useAppNavigation } from '~/utils/navigation';

/** Returns a function that opens the diary at today, even if the member last viewed another day. */
export function useOpenTodaysDiary() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  return () => {
    dispatch(updateViewingDate(startOfToday()));
    navigation.navigate('JournalScreen');
  };
}
