import { memo } from 'react';

import type { MealScore } from '~/domain/meal/meal-score';
import { FoodResponseProvider } from '~/shared/food-responses/FoodResponseProvider';
import {
  FoodResponseSectionV2,
  FoodResponseSectionV2Preview,
} from '~/shared/food-responses/FoodResponseSection';
import { selectShouldShowFoodScores } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';

interface Props {
  scores: MealScore;
  isEmpty: boolean;
}

/** Shows how the member's body responds to one serving. Before the member has results, shows a preview. */
export const RecipeResponses = memo(function RecipeResponses({ scores, isEmpty }: Props) {
  const areScoresShown = useAppSelector(selectShouldShowFoodScores);
  return (
    <FoodResponseProvider data={scores} scoredItem="recipe" hasNoData={areScoresShown && isEmpty}>
      {areScoresShown ? (
        <FoodResponseSectionV2 data={scores} hasNoData={isEmpty} />
      ) : (
        <FoodResponseSectionV2Preview />
      )}
    </FoodResponseProvider>
  );
});
