import { max } from 'date-fns';
import { useCallback } from 'react';

import { getCurrentFastingSetMealDetails, getFastEnd } from '~/domain/set-meals/logged-set-meals';
import { useGetMealsForDateQuery } from '~/services/journal/endpoints';
import { useSetMeals } from '~/shared/test-programme/timeline/use-meals-and-blood-tests';
import { useIsTestPutOff } from '~/shared/test-programme/test-stage';

/** Returns what tells when the member may eat again after the test meals of that day: nothing once they may. */
export function useFindFastEnd(date: Date) {
  // After these a fast runs, or ran a moment ago.
  const { fastingSetMealDetails } = useSetMeals(date, useGetMealsForDateQuery(date).currentData);
  const isPutOff = useIsTestPutOff();
  return useCallback(
    (time: Date): Date | undefined => {
      // Whoever eats the test lunch early still has the fast after breakfast, too.
      const fastEnds = getCurrentFastingSetMealDetails(fastingSetMealDetails, time).map(getFastEnd);
      return fastEnds.length > 0 && !isPutOff ? max(fastEnds) : undefined;
    },
    [fastingSetMealDetails, isPutOff],
  );
}
