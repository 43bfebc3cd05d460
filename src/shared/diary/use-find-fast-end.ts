import { max } from 'date-fns';
import { useCallback } from 'react';

import { getCurrentFastingSetMealDetails, getFastEnd } from '~/domain/set-meals/logged-set-meals';
import { useGetMealsForDateQuery } from '~/services/journal/endpoints';
import { useSetMeals } from '~/shared/test-programme/timeline/use-meals-and-blood-tests';
import { useIsTestPutOff } from '~/shared/test-programme/test-stage';

/**
 * Returns a function that tells when the member may eat again after that day's test meals. It returns
 * `undefined` if they already may.
 */
export function useFindFastEnd(date: Date) {
  // Test meals whose fast is still running, or has just ended.
  const { fastingSetMealDetails } = useSetMeals(date, useGetMealsForDateQuery(date).currentData);
  const isPutOff = useIsTestPutOff();
  return useCallback(
    (time: Date): Date | undefined => {
      // If the member eats the test lunch early, the fast after breakfast is still running, too. The later
      // end counts.
      const fastEnds = getCurrentFastingSetMealDetails(fastingSetMealDetails, time).map(getFastEnd);
      return fastEnds.length > 0 && !isPutOff ? max(fastEnds) : undefined;
    },
    [fastingSetMealDetails, isPutOff],
  );
}
