import { isAfter, subDays } from 'date-fns';

import type { RootState } from '~/store/root-reducer';
import { selectShouldShowFoodScores, selectStudyStartDate } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';

/** Whether the study has begun, but the results for food scores aren't ready yet. */
function selectIsInTestingPhase(state: RootState): boolean {
  const firstTestDay = selectStudyStartDate(state);
  // The study begins one day before the main test day.
  const hasBegun = firstTestDay !== null && isAfter(new Date(), subDays(firstTestDay, 1));
  return hasBegun && !selectShouldShowFoodScores(state);
}

export const useIsInTestingPhase = () => useAppSelector(selectIsInTestingPhase);
