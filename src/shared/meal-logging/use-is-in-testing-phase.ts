import { isAfter, subDays } from 'date-fns';

import type { RootState } from '~/store/root-reducer';
import { selectShouldShowFoodScores, selectStudyStartDate } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';

/** The member's study has begun, and the results that scores need are still to come. */
function selectIsInTestingPhase(state: RootState): boolean {
  const firstTestDay = selectStudyStartDate(state);
  // The study begins the day before.
  const hasBegun = firstTestDay !== null && isAfter(new Date(), subDays(firstTestDay, 1));
  return hasBegun && !selectShouldShowFoodScores(state);
}

export const useIsInTestingPhase = () => useAppSelector(selectIsInTestingPhase);
