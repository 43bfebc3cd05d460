import { DSBorderRadius, DSColors, DSGrid, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import type { NutritionRecord } from '~/domain/meal/meal-score';
import { NutritionalInfoRow } from '~/shared/food/NutritionalInfoRow';
import '~/translations/en/add-meal';
import { t } from '~/translations/i18n';
import { getFormattedCaloryQuantity } from '~/utils/format-quantity';

interface Props {
  isEmpty: boolean;
  /** Absent until the meal is scored. */
  scoredNutrition?: NutritionRecord;
}

/** Shows the calories and nutrients of the meal. */
export const AddMealBottomView = ({ isEmpty, scoredNutrition }: Props) => (
  <View style={styles.card}>
    <DSText typography="p2Light" textAlign="center">
      {`${t('add-meal-screen.total-calories')} `}
      <DSText typography="p2Regular">
        {getFormattedCaloryQuantity(isEmpty ? 0 : scoredNutrition?.calories)}
      </DSText>
    </DSText>
    <NutritionalInfoRow macros={scoredNutrition} />
  </View>
);

const styles = StyleSheet.create({
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[8],
    gap: DSGrid[24],
    padding: DSGrid[16],
  },
});
