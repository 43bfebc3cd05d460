import { DSBorderRadius, DSColors, DSGrid, DSRoundButton, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/plants-counter';
import { t } from '~/translations/i18n';

import { getPrettyDateRange, getWeekDateRange, type Week } from './weeks';

interface Props {
  week: Week;
  isCurrentWeek: boolean;
  onChange: (week: Week) => void;
}

export function WeekSelector({ week, isCurrentWeek, onChange }: Props) {
  const dates = getPrettyDateRange(week.from, week.to);
  return (
    <View style={styles.row}>
      <DSRoundButton
        variant="quinary"
        size="m"
        iconName="ArrowLeftSmallCentreAligned"
        accessibilityLabel={t('plants-counter-screen.week-selector.previous-week')}
        onPress={() => onChange(getWeekDateRange(week, 'previous'))}
      />
      <View style={styles.label}>
        <DSText typography="p1Regular" textAlign="center">
          {isCurrentWeek ? t('plants-counter-screen.week-selector.current-week') : dates}
        </DSText>
        {isCurrentWeek ? (
          <DSText typography="p3Regular" color="textTertiary" textAlign="center">
            {dates}
          </DSText>
        ) : null}
      </View>
      <DSRoundButton
        variant="quinary"
        size="m"
        iconName="ArrowRightSmallCentreAligned"
        accessibilityLabel={t('plants-counter-screen.week-selector.next-week')}
        isDisabled={isCurrentWeek}
        onPress={() => onChange(getWeekDateRange(week, 'next'))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  label: { flex: 1 },
  row: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    flexDirection: 'row',
    gap: DSGrid[8],
    padding: DSGrid[16],
  },
});
