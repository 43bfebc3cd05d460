import { useGetAdviceQuery } from '~/services/insights/endpoints';
import { getLocalDateFromDate } from '~/utils/dates';

import { useAskOnReturn } from '../use-ask-on-return';
import { useIsLastWeek, type ReportWeek } from './report-weeks';

export function useWeekAdvice({ from, to }: ReportWeek) {
  const isLastWeek = useIsLastWeek(from);
  const query = useGetAdviceQuery({
    from: getLocalDateFromDate(from),
    to: getLocalDateFromDate(to),
    recipeEvent: isLastWeek,
  });
  useAskOnReturn(query.refetch);
  return query;
}
