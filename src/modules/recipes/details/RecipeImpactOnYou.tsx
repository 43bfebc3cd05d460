import { DSFoodResponseCard, DSGrid, DSRow, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import type { MealScore } from '~/domain/meal/meal-score';
import { useFoodResponseContext } from '~/shared/food-responses/food-response-context';
import { FoodResponseProvider } from '~/shared/food-responses/FoodResponseProvider';
import { foodResponseTypes, responseOf } from '~/shared/food-responses/responses';
import { selectShouldShowFoodScores } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/recipe-details';
import { t } from '~/translations/i18n';

/**
 * Shows how the member's body responds to the recipe. For members with scores, each card opens an
 * explanation.
 */
export const RecipeImpactOnYou = ({ scores }: { scores: MealScore }) => (
  <FoodResponseProvider data={scores} scoredItem="recipe">
    <View style={styles.column}>
      <DSText typography="p2Regular" accessibilityRole="header">
        {t('recipe-details.info-section.impact-title')}
      </DSText>
      <ResponseCards scores={scores} />
    </View>
  </FoodResponseProvider>
);

function ResponseCards({ scores }: { scores: MealScore }) {
  const { showModal } = useFoodResponseContext();
  const areScoresShown = useAppSelector(selectShouldShowFoodScores);
  return (
    <DSRow style={styles.cards}>
      {foodResponseTypes.map((type) =>
        areScoresShown ? (
          <DSFoodResponseCard
            key={type}
            type={type}
            score={responseOf(scores, type)?.score}
            onPress={() => showModal(type)}
          />
        ) : (
          <DSFoodResponseCard key={type} type={type} isComingSoon />
        ),
      )}
    </DSRow>
  );
}

const styles = StyleSheet.create({
  cards: { flexWrap: 'wrap', gap: DSGrid[8] },
  column: { gap: DSGrid[16] },
});
