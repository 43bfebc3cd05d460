import { startOfToday } from 'date-fns';

import { updateViewingDate } from '~/store/slices/journal';
import { useAppDispatch } from '~/store/store';
import { useAppNavigation } from '~/utils/navigation';

/** Cards speak of today, also where the member has left the diary on another day. */
export function useOpenTodaysDiary() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  return () => {
    dispatch(updateViewingDate(startOfToday()));
    navigation.navigate('JournalScreen');
  };
}
