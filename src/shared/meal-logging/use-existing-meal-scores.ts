import { useNewestAnswer } from '~/services/base/use-newest-answer';
import { getScoresByExistingMealId } from '~/services/journal/journal-thunks';
import type { ServerMeal } from '~/services/journal/types';
import { selectShouldShowFoodScores } from '~/store/slices/auth-selectors';
import { MealScoresSelectors } from '~/store/slices/journal';
import { useAppDispatch, useAppSelector } from '~/store/store';

/**
 * Returns the score of a logged meal, and loads it if necessary. `undefined` until then, or if the member
 * doesn't see scores yet.
 */
export function useExistingMealScores(meal: ServerMeal) {
  const dispatch = useAppDispatch();
  const isAllowed = useAppSelector(selectShouldShowFoodScores);
  const score = useAppSelector((state) => MealScoresSelectors.selectById(state, meal.id));

  // The meal may have been changed on another phone since it was scored.
  const isOutdated = (score?.meal?.updated_at ?? meal.updated_at) < meal.updated_at;
  useNewestAnswer(isAllowed && (!score || isOutdated) ? meal : undefined, async ({ id }) => {
    const asked = await dispatch(getScoresByExistingMealId(id));
    return getScoresByExistingMealId.fulfilled.match(asked) ? asked.payload : undefined;
  });

  return isAllowed ? score : undefined;
}
