import { DSGrid, DSRectLoader, DSRow, DSText } from 'design-system';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import '~/translations/en/nutrition';
import { t } from '~/translations/i18n';
import { FormatMacroQuantity } from '~/utils/format-quantity';

type Amount = number | null;

/** In grams. Some services send carbohydrates as `carbohydrate`, others as `carbs`. */
export interface Macros {
  carbohydrate?: Amount;
  carbs?: Amount;
  fat?: Amount;
  protein?: Amount;
  fibre?: Amount;
}

interface Props {
  /** Missing while they load. */
  macros?: Macros | null;
  style?: StyleProp<ViewStyle>;
}

const write = (amount?: Amount) => (typeof amount === 'number' ? FormatMacroQuantity(amount) : '-');

/**
 * Maximum enlargement of the text. With larger text, the words wouldn't fit into four columns on a small
 * phone.
 */
const MAX_FONT_SCALE = 1.6;

/** The four macronutrients of a food, a recipe or a meal. */
export function NutritionalInfoRow({ macros, style }: Props) {
  const columns = [
    { label: t('nutritional-info-row.carbs'), value: write(macros?.carbohydrate ?? macros?.carbs) },
    { label: t('nutritional-info-row.fats'), value: write(macros?.fat) },
    { label: t('nutritional-info-row.protein'), value: write(macros?.protein) },
    { label: t('nutritional-info-row.fibre'), value: write(macros?.fibre) },
  ];
  const accessibilityLabel = columns.map(({ label, value }) => `${label}: ${value}`).join(', ');

  return (
    <DSRow accessible accessibilityLabel={accessibilityLabel} style={style}>
      {columns.map(({ label, value }) => (
        <View key={label} style={styles.column}>
          <DSText typography="p4Light" textAlign="center" maxFontSizeMultiplier={MAX_FONT_SCALE}>
            {label}
          </DSText>
          {macros ? (
            <DSText typography="p4Regular" textAlign="center" maxFontSizeMultiplier={MAX_FONT_SCALE}>
              {value}
            </DSText>
          ) : (
            <View style={styles.loader}>
              <DSRectLoader />
            </View>
          )}
        </View>
      ))}
    </DSRow>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, gap: DSGrid[8] },
  loader: { borderRadius: DSGrid[8], height: DSGrid[16], marginHorizontal: DSGrid[4], overflow: 'hidden' },
});
