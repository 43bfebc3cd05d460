import { DSGrid, DSTextBlock } from 'design-system';
import { Image, StyleSheet } from 'react-native';

import { shoppingListNoItemsImage } from '~/shared/planning/planning-images';
import '~/translations/en/planning';
import { t } from '~/translations/i18n';

import { SlideIn } from './SlideIn';

/** A past week without a plan. */
export const UnplannedWeekScreen = () => (
  <SlideIn from="left" style={styles.column}>
    <Image source={shoppingListNoItemsImage} accessible={false} style={styles.picture} />
    <DSTextBlock
      size="L"
      isCentered
      title={t('planning.planning-cycles.unplanned-week.title')}
      body={t('planning.planning-cycles.unplanned-week.body')}
    />
  </SlideIn>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: DSGrid[24], paddingHorizontal: DSGrid[16], paddingTop: DSGrid[32] },
  picture: { height: 74, width: 76 },
});
