import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStore } from 'react-redux';

import { journalApi } from '~/services/journal/endpoints';
import { refreshDiary } from '~/services/journal/journal-thunks';
import type { RootState } from '~/store/root-reducer';
import { useAppDispatch } from '~/store/store';

const FRESH_FOR_MS = 60_000;

const { getMealsForDate } = journalApi.endpoints;

/**
 * Reloads the diary when the screen comes into view, if its data is older than a minute. The member may have
 * logged a meal on another phone.
 */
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
