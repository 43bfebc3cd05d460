import { DSBorderRadius, DSColors, DSGrid, DSIcon, DSRow, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/recipe-details';
import { t } from '~/translations/i18n';

/** Warns that the score doesn't include some ingredients, because they match no food. */
export function RecipeTextServingsBanner({ textServingCount: count }: { textServingCount: number }) {
  if (count <= 0) return null;
  return (
    <DSRow style={styles.box}>
      <DSIcon name="Warning" size="m" />
      <View style={styles.texts}>
        <DSText typography="p2Regular">{t('recipe-details.text-serving-advisory-title', { count })}</DSText>
        <DSText typography="p3Light">{t('recipe-details.text-serving-advisory-body', { count })}</DSText>
      </View>
    </DSRow>
  );
}

const styles = StyleSheet.create({
  box: {
    backgroundColor: DSColors.surfaceTertiary,
    borderRadius: DSBorderRadius[12],
    gap: DSGrid[12],
    padding: DSGrid[16],
  },
  texts: { flex: 1, gap: DSGrid[4] },
});
