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

/** How the member's body answers one portion; before the results are there, what is to come. */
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
