import { DSColors, DSGrid } from 'design-system';
import { View } from 'react-native';

import type { MealScore } from '~/domain/meal/meal-score';
import { FoodResponseProvider } from '~/shared/food-responses/FoodResponseProvider';
import {
  FoodResponseSectionV2,
  FoodResponseSectionV2Preview,
} from '~/shared/food-responses/FoodResponseSection';
import { useIsInTestingPhase } from '~/shared/meal-logging/use-is-in-testing-phase';

/** Shows how the member's body responds to the meal. Before the results, shows a preview. */
export function MealResponses({ scores, canScoreFood }: { scores?: MealScore; canScoreFood: boolean }) {
  const isInTestingPhase = useIsInTestingPhase();
  if (canScoreFood ? !scores : !isInTestingPhase) return null;
  return (
    <View testID={canScoreFood ? 'meal-responses' : 'meal-responses-preview'} style={style}>
      <FoodResponseProvider data={scores} scoredItem="meal">
        {canScoreFood ? <FoodResponseSectionV2 data={scores} /> : <FoodResponseSectionV2Preview />}
      </FoodResponseProvider>
    </View>
  );
}

const style = { backgroundColor: DSColors.surfacePrimary, padding: DSGrid[16] };
