import { DSDefaultScreenHorizontalPadding, DSGrid, DSScreenColumn, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import type { MealScore } from '~/domain/meal/meal-score';
import { NutritionalInfoRow } from '~/shared/food/NutritionalInfoRow';
import '~/translations/en/recipe-details';
import { t } from '~/translations/i18n';

/** Shows the calories and macronutrients of one serving. */
export const RecipeBottomInfo = ({ scores }: { scores?: MealScore }) => (
  <View style={styles.column}>
    <DSText typography="p2Light" textAlign="center">
      {`${t('recipe-details.total-calories')} `}
      <DSText typography="p2Regular">{`${scores?.total_nutrition?.calories?.toFixed(1) ?? ''} kCal`}</DSText>
    </DSText>
    <NutritionalInfoRow macros={scores?.total_nutrition} />
  </View>
);

const styles = StyleSheet.create({
  column: {
    ...DSScreenColumn,
    gap: DSGrid[16],
    paddingHorizontal: DSDefaultScreenHorizontalPadding,
    paddingVertical: DSGrid[16],
  },
});
