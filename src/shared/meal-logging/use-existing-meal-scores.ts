import { useNewestAnswer } from '~/services/base/use-newest-answer';
import { getScoresByExistingMealId } from '~/services/journal/journal-thunks';
import { selectShouldShowFoodScores } from '~/store/slices/auth-selectors';
import { MealScoresSelectors } from '~/store/slices/journal';
import { useAppDispatch, useAppSelector } from '~/store/store';

/** The score of a logged meal, for members who see scores; fetched when it isn't known yet, until it comes. */
export function useExistingMealScores(mealId: string) {
  const dispatch = useAppDispatch();
  const isAllowed = useAppSelector(selectShouldShowFoodScores);
  const score = useAppSelector((state) => MealScoresSelectors.selectById(state, mealId));

  useNewestAnswer(isAllowed && !score ? mealId : undefined, async (id) => {
    const asked = await dispatch(getScoresByExistingMealId(id));
    return getScoresByExistingMealId.fulfilled.match(asked) ? asked.payload : undefined;
  });

  return isAllowed ? score : undefined;
}
