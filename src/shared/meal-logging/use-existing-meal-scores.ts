import { useEffect } from 'react';

import { getScoresByExistingMealId } from '~/services/journal/journal-thunks';
import { selectShouldShowFoodScores } from '~/store/slices/auth-selectors';
import { MealScoresSelectors } from '~/store/slices/journal';
import { useAppDispatch, useAppSelector } from '~/store/store';

/** The score of a logged meal, for members who see scores; fetched when it isn't known yet. */
export function useExistingMealScores(mealId: string) {
  const dispatch = useAppDispatch();
  const isAllowed = useAppSelector(selectShouldShowFoodScores);
  const score = useAppSelector((state) => MealScoresSelectors.selectById(state, mealId));

  const isMissing = isAllowed && !score;
  useEffect(() => {
    if (isMissing) void dispatch(getScoresByExistingMealId(mealId));
  }, [dispatch, mealId, isMissing]);

  return isAllowed ? score : undefined;
}
