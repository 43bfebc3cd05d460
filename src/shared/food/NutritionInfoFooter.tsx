import { DSGrid, DSRow, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { FoodNutritionUnit } from '~/domain/meal/food-facts';
import '~/translations/en/recharge-score';
import { t } from '~/translations/i18n';
import { FormatMacroQuantity, getFormattedCaloryQuantity } from '~/utils/format-quantity';

const titles = {
  [FoodNutritionUnit.GRAMS]: 'recharge-score-screen.nutrition-info-footer.grams-title',
  [FoodNutritionUnit.ML]: 'recharge-score-screen.nutrition-info-footer.ml-title',
  [FoodNutritionUnit.PORTION]: 'recharge-score-screen.nutrition-info-footer.portion-title',
} as const;

type Amount = number | null;

interface Props {
  /** In grams. `calories` is in kilocalories. */
  macros?: { carbs?: Amount; fat?: Amount; protein?: Amount; calories?: Amount };
  /** If set, a title says what the amounts refer to, such as "per 100g". */
  titleUnit?: FoodNutritionUnit;
}

/** Shows the macronutrients and calories of a food, or of several meals together. */
export function NutritionInfoFooter({ macros, titleUnit }: Props) {
  const write = (amount: Amount | undefined, format = FormatMacroQuantity) =>
    typeof amount === 'number' ? format(amount) : '-';
  const cells = [
    ['carbs', write(macros?.carbs)],
    ['fats', write(macros?.fat)],
    ['protein', write(macros?.protein)],
    ['calories', write(macros?.calories, getFormattedCaloryQuantity)],
  ] as const;

  return (
    <View style={styles.footer}>
      {titleUnit ? (
        <DSText typography="p3Light" textAlign="center" isMarkdownEnabled>
          {t(titles[titleUnit])}
        </DSText>
      ) : null}
      <DSRow>
        {cells.map(([name, value]) => (
          <View key={name} style={styles.cell}>
            <DSText typography="p4Light" color="textSecondary" textAlign="center">
              {t(`recharge-score-screen.nutrition-info-footer.${name}`)}
            </DSText>
            <DSText typography="p3Regular" textAlign="center">
              {value}
            </DSText>
          </View>
        ))}
      </DSRow>
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { flex: 1, gap: DSGrid[4] },
  footer: { gap: DSGrid[12], width: '100%' },
});
