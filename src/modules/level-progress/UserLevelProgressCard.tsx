import beans from 'assets/images/core-loop/reward-bean.svg';
import {
  DSBorderRadius,
  DSColors,
  DSDivider,
  DSGrid,
  DSIcon,
  DSImage,
  DSProgressBar,
  DSRow,
  DSText,
} from 'design-system';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/level-progress';
import { t } from '~/translations/i18n';

interface Props {
  currentLevel?: number;
  /** The member's beans. */
  currentBasicCurrency?: number;
  /** The member's avocados. */
  currentPremiumCurrency?: number;
  /** In beans. */
  nextLevelPurchasePrice?: number;
}

/**
 * Shows the member's balance, and how many beans they still need for the next level. Shows nothing if they
 * have no beans.
 */
export const UserLevelProgressCard = memo(function UserLevelProgressCard({
  currentLevel,
  currentBasicCurrency,
  currentPremiumCurrency = 0,
  nextLevelPurchasePrice,
}: Props) {
  if (!currentLevel || !currentBasicCurrency || !nextLevelPurchasePrice) return null;
  const missing = nextLevelPurchasePrice - currentBasicCurrency;
  const share = Math.min(100, (currentBasicCurrency / nextLevelPurchasePrice) * 100);
  return (
    <View style={styles.card}>
      <DSRow style={styles.row}>
        <DSText typography="p1Regular">Beans</DSText>
        <DSRow style={styles.balance}>
          <DSText typography="p1Regular">{currentBasicCurrency}</DSText>
          <DSImage source={beans} resizeMode="contain" style={styles.bean} />
        </DSRow>
      </DSRow>
      <DSProgressBar
        leftPercentage={0}
        rightPercentage={share}
        height={DSGrid[24]}
        barColor="primaryBrandDefault"
        backgroundBarColor="surfaceQuinary"
      />
      <DSText typography="p3Light" color="textSecondary">
        {missing > 0
          ? t('user-journey-screen.level-progress-card.next-level-requirement', {
              requiredCurrencyCount: missing,
              nextLevel: currentLevel + 1,
            })
          : t('user-journey-screen.level-progress-card.ready-to-level-up')}
      </DSText>
      <DSDivider />
      <UserProgressPremiumCurrency premiumCurrencyAmount={currentPremiumCurrency} />
    </View>
  );
});

const AVOCADOS_IN_ROW = 6;

/** Shows the number of avocados, and a tile for each. */
function UserProgressPremiumCurrency({ premiumCurrencyAmount: count }: { premiumCurrencyAmount: number }) {
  const avocados = Array.from({ length: Math.max(0, count) }, (_, index) => index);
  return (
    <>
      <DSRow style={styles.row}>
        <DSText typography="p1Regular">
          {t('user-journey-screen.level-progress-card.premium-currency')}
        </DSText>
        <View
          accessible
          role="img"
          accessibilityLabel={t('user-journey-screen.level-progress-card.premium-currency-accessibility', {
            count,
          })}
          style={styles.balance}
        >
          <DSText typography="p1Regular">{count}</DSText>
          <DSIcon name="AvocadoFilled" size="s" color="scoresExcellent" />
        </View>
      </DSRow>
      {count > 0 ? (
        <>
          <View style={styles.grid}>
            {avocados.map((avocado) => (
              <View key={avocado} style={styles.cell}>
                <View style={styles.tile}>
                  <DSIcon name="AvocadoFilled" size="xl" color="scoresExcellent" />
                </View>
              </View>
            ))}
          </View>
          <DSText typography="p3Light" color="textSecondary">
            {t('user-journey-screen.level-progress-card.spend-avocados')}
          </DSText>
        </>
      ) : (
        <DSRow style={styles.empty}>
          <View style={[styles.tile, styles.emptyTile]}>
            <DSIcon name="Avocado" size="xl" color="textQuaternary" />
          </View>
          <DSText typography="p3Light" color="textSecondary" style={styles.emptyText}>
            {t('user-journey-screen.level-progress-card.empty-state')}
          </DSText>
        </DSRow>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  balance: { alignItems: 'center', flexDirection: 'row', gap: DSGrid[4] },
  bean: { height: 20, width: 20 },
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSGrid[24],
    gap: DSGrid[12],
    padding: DSGrid[16],
  },
  // All tiles have the same size, even if the last row isn't full.
  cell: { padding: DSGrid[4], width: `${100 / AVOCADOS_IN_ROW}%` },
  empty: { alignItems: 'center', gap: DSGrid[12] },
  emptyText: { flex: 1 },
  emptyTile: { width: 48 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -DSGrid[4] },
  row: { alignItems: 'center', justifyContent: 'space-between' },
  tile: {
    alignItems: 'center',
    aspectRatio: 1,
    backgroundColor: DSColors.surfaceSecondary,
    borderRadius: DSBorderRadius[12],
    justifyContent: 'center',
  },
});
