import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useGetAdviceQuery } from '~/services/insights/endpoints';
import { getLocalDateFromDate } from '~/utils/dates';

import { useIsLastWeek, type ReportWeek } from './report-weeks';

/** Asked for again whenever the member comes back, as they may have logged a meal. */
export function useWeekAdvice({ from, to }: ReportWeek) {
  const isLastWeek = useIsLastWeek(from);
  const query = useGetAdviceQuery({
    from: getLocalDateFromDate(from),
    to: getLocalDateFromDate(to),
    recipeEvent: isLastWeek,
  });
  const { refetch } = query;
  useFocusEffect(useCallback(() => void refetch(), [refetch]));
  return query;
}
