import { DSButton, DSColumn, DSGrid, DSTextBlock } from 'design-system';
import { Image, StyleSheet } from 'react-native';

import { planningEmptyImage } from '~/shared/planning/planning-images';
import '~/translations/en/planning';
import { t } from '~/translations/i18n';

export const PlanEmpty = ({ onPressAddFirstMeal }: { onPressAddFirstMeal: () => void }) => (
  <DSColumn style={styles.column}>
    <Image source={planningEmptyImage} accessible={false} resizeMode="contain" style={styles.picture} />
    <DSTextBlock
      size="M"
      isCentered
      isMarkdownEnabled
      title={t('planning.plan.empty.title')}
      body={t('planning.plan.empty.body')}
    />
    <DSButton variant="primary" size="xl" text={t('planning.plan.empty.cta')} onPress={onPressAddFirstMeal} />
  </DSColumn>
);

const styles = StyleSheet.create({
  column: { flexGrow: 1, gap: DSGrid[24], justifyContent: 'center' },
  picture: { alignSelf: 'center', height: 150, width: 223 },
});
