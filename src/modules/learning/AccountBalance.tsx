import { DSGrid, DSIcon, DSText, Touchable } from 'design-system';
import { StyleSheet } from 'react-native';

import { useGetAccountByCurrencyQuery } from '~/services/rewards/endpoints';
import type { Currency } from '~/services/rewards/types';
import '~/translations/en/freemium-home';
import { t } from '~/translations/i18n';
import { FreemiumLevelProgressScreens, useAppNavigation } from '~/utils/navigation';

import { currencyIconMap } from './currency-icons';

const textsOf = { AVOCADO: 'avocados', BEAN: 'beans' } as const;

/** Shows how much the member has of this currency. Empty until that is known. */
export function AccountBalance({ currency }: { currency: Currency }) {
  const navigation = useAppNavigation();
  const { data } = useGetAccountByCurrencyQuery({ currency });
  if (!data) return null;
  const texts = `freemium-home-screen.header.${textsOf[currency]}` as const;
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={t(`${texts}.accessibility-label`, { count: data.balance })}
      accessibilityHint={t(`${texts}.accessibility-hint`)}
      hitSlop={DSGrid[8]}
      style={styles.row}
      onPress={() => navigation.navigate(FreemiumLevelProgressScreens.LevelProgressSummary)}
    >
      <DSIcon
        name={currencyIconMap[currency]}
        size="m"
        color={currency === 'AVOCADO' ? 'scoresExcellent' : 'textPrimary'}
      />
      <DSText typography="p2Regular">{data.balance}</DSText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: DSGrid[4], minHeight: DSGrid[40] },
});
