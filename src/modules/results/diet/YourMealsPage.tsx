import { DSGrid, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import { TaggedText } from '~/translations/TaggedText';

import { MealList } from './MealList';

/** Lists the meals that the member logged before their results, by type. */
export const YourMealsPage = () => (
  <View style={styles.page}>
    <View style={styles.heading}>
      <DSText typography="p2Light">{t('results-playback.da-playback.section-title')}</DSText>
      <DSText typography="lotaH5Light" accessibilityRole="header">
        <TaggedText
          text="results-playback.da-playback.your-meals"
          elements={{ bold: <DSText typography="lotaH5Regular" /> }}
        />
      </DSText>
    </View>
    <MealList type="Breakfast" />
    <MealList type="Lunch" />
    <MealList type="Dinner" />
    <MealList type="Snack" />
  </View>
);

const styles = StyleSheet.create({
  // Cancels the padding of the page, so that the lists take the full width.
  page: { gap: DSGrid[24], marginHorizontal: -DSGrid[24], paddingBottom: DSGrid[72] },
  heading: { gap: DSGrid[8], paddingHorizontal: DSGrid[24] },
});
