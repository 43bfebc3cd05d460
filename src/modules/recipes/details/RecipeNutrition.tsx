import { DSGrid, DSRow, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import type { MealScore } from '~/domain/meal/meal-score';
import { NutritionalInfoRow } from '~/shared/food/NutritionalInfoRow';
import '~/translations/en/recipe-details';
import { t } from '~/translations/i18n';

/** What one portion holds. */
export function RecipeNutrition({ scores: { scored_nutrition: nutrition } }: { scores: MealScore }) {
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
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: DSGrid[16] },
  heading: { alignItems: 'center', flexWrap: 'wrap', gap: DSGrid[8], justifyContent: 'space-between' },
});
