import { DSGrid, DSRow, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import type { TextServing } from '~/domain/meal/dish';
import type { MealScore } from '~/domain/meal/meal-score';
import { NutritionalInfoRow } from '~/shared/food/NutritionalInfoRow';
import '~/translations/en/recipe-details';
import { t } from '~/translations/i18n';

interface Props {
  scores: MealScore;
  /** Ingredients that match no food. */
  notCounted: readonly TextServing[];
}

/** Shows the calories and macronutrients of one serving. */
export function RecipeNutrition({ scores: { scored_nutrition: nutrition }, notCounted }: Props) {
  if (!nutrition) return null;
  return (
    <View style={styles.column}>
      <DSRow style={styles.heading}>
        <DSText typography="p2Regular" accessibilityRole="header">
          {t('recipe-details.nutrition-info-section.title')}
        </DSText>
        {typeof nutrition.calories === 'number' ? (
          <DSText typography="p4Light">
            {`${t('recipe-details.total-calories')} ${nutrition.calories.toFixed(1)} kCal`}
          </DSText>
        ) : null}
      </DSRow>
      <NutritionalInfoRow macros={nutrition} />
      {notCounted.length > 0 ? (
        <DSText typography="p4Light" color="textSecondary">
          {t('recipe-details.not-counted', {
            count: notCounted.length,
            lines: notCounted.map(({ food_name, original_text }) => food_name || original_text).join('; '),
          })}
        </DSText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: DSGrid[16] },
  heading: { alignItems: 'center', flexWrap: 'wrap', gap: DSGrid[8], justifyContent: 'space-between' },
});
