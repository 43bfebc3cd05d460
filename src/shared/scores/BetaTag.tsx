import { DSBorderRadius, DSColorPalette, DSGrid, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/meal-confirmation';
import { t } from '~/translations/i18n';

export const BetaTag = () => (
  <View style={styles.tag}>
    <DSText typography="p4Regular">{t('meal-confirmation-screen.meal-upf-classification.beta-label')}</DSText>
  </View>
);

const styles = StyleSheet.create({
  tag: {
    backgroundColor: DSColorPalette.decorative.teal[200],
    borderRadius: DSBorderRadius[4],
    paddingHorizontal: DSGrid[6],
    paddingVertical: DSGrid[2],
  },
});
