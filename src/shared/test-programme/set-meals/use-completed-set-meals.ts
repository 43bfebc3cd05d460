import { mealContainsKivFood } from '~/domain/set-meals/logged-set-meals';
import { useGetMealsForDateRangeQuery } from '~/services/journal/endpoints';
import type { ServerMeal } from '~/services/journal/types';
import { useSameDate } from '~/utils/use-same-date';

/** Returns the set meals that the member ate from one day to the other. `null` until they have loaded. */
export function useCompletedSetMealsOnDateRange(
  from: Date,
  to: Date,
): { completedSetMeals: ServerMeal[] | null } {
  const { data } = useGetMealsForDateRangeQuery({ from: useSameDate(from), to: useSameDate(to) });
  return { completedSetMeals: data?.filter(mealContainsKivFood) ?? null };
}
