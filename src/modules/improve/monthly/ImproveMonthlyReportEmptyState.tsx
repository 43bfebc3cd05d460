import emptyState from 'assets/images/improve/improve-trends-empty-state.png';
import unlockState from 'assets/images/improve/improve-trends-unlock-state.png';
import { DSBorderRadius, DSColors, DSGrid, DSImage, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/improve';
import { t } from '~/translations/i18n';

/**
 * Says why there is no monthly report. If `isLocked` is true, there are too few weeks, otherwise there are no
 * meals.
 */
export function ImproveMonthlyReportEmptyState({ isLocked = false }: { isLocked?: boolean }) {
  const texts = `improve.trends.${isLocked ? 'unlock-state' : 'empty-state'}` as const;
  return (
    <View style={styles.card}>
      <DSImage source={isLocked ? unlockState : emptyState} style={styles.picture} />
      <DSText typography="p2Regular" textAlign="center" accessibilityRole="header">
        {t(`${texts}.title`)}
      </DSText>
      <DSText typography="p2Light" textAlign="center">
        {t(`${texts}.subtitle`)}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[12],
    gap: DSGrid[12],
    padding: DSGrid[24],
  },
  picture: { height: 100, width: 150 },
});
