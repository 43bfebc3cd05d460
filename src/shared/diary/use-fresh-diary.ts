import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStore } from 'react-redux';

import { journalApi } from '~/services/journal/endpoints';
import { refreshDiary } from '~/services/journal/journal-thunks';
import type { RootState } from '~/store/root-reducer';
import { useAppDispatch } from '~/store/store';

const FRESH_FOR_MS = 60_000;

const { getMealsForDate } = journalApi.endpoints;

/** Who logs on two phones finds it all when they come to a screen that shows the day, without leaving the app. */
export function useFreshDiary(date: Date) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  useFocusEffect(
    useCallback(() => {
      const { fulfilledTimeStamp = Infinity } = getMealsForDate.select(date)(getState());
      if (Date.now() - fulfilledTimeStamp > FRESH_FOR_MS) void dispatch(refreshDiary());
    }, [dispatch, getState, date]),
  );
}
