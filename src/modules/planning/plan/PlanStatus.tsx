import { DSColumn, DSGrid, DSRectLoader } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { LoadFailure } from '~/shared/lists/LoadFailure';
import '~/translations/en/planning';
import { t } from '~/translations/i18n';

export const PlanError = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.error}>
    <LoadFailure
      title={t('planning.landing.fetch-error.title')}
      button={{ variant: 'quaternary', text: t('planning.error.retry-btn') }}
      onTryAgain={onRetry}
    />
  </View>
);

/** Placeholder for a week that is loading. */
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
  error: { flexGrow: 1, justifyContent: 'center', paddingVertical: DSGrid[32] },
  loading: { gap: DSGrid[16], paddingTop: DSGrid[8] },
  row: { height: 84 },
  rows: { gap: DSGrid[8] },
});
