import { DSButton, DSColumn, DSGrid, DSRectLoader, DSTextBlock } from 'design-system';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/planning';
import { t } from '~/translations/i18n';

export const PlanError = ({ onRetry }: { onRetry: () => void }) => (
  <DSColumn style={styles.error}>
    <DSTextBlock
      size="M"
      isCentered
      title={t('planning.landing.fetch-error.title')}
      body={t('planning.landing.fetch-error.body')}
    />
    <DSButton variant="quaternary" size="l" text={t('planning.error.retry-btn')} onPress={onRetry} />
  </DSColumn>
);

/** Stands in for a week that is on its way. */
export const PlanCycleLoading = () => (
  <DSColumn style={styles.loading}>
    <View style={styles.chart}>
      <DSRectLoader />
    </View>
    <DSColumn style={styles.rows}>
      {Array.from({ length: 6 }, (_, row) => (
        <View key={row} style={styles.row}>
          <DSRectLoader />
        </View>
      ))}
    </DSColumn>
  </DSColumn>
);

const styles = StyleSheet.create({
  chart: { height: 238 },
  error: { flexGrow: 1, gap: DSGrid[32], justifyContent: 'center', paddingVertical: DSGrid[32] },
  loading: { gap: DSGrid[16], paddingTop: DSGrid[8] },
  row: { height: 84 },
  rows: { gap: DSGrid[8] },
});
