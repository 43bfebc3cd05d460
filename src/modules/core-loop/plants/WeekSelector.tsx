import { DSBorderRadius, DSColors, DSGrid, DSText } from 'design-system';
import { StyleSheet } from 'react-native';

import { PeriodSlider } from '~/shared/navigation/PeriodSlider';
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
    <PeriodSlider
      buttonVariant="quinary"
      earlier={{
        label: t('plants-counter-screen.week-selector.previous-week'),
        onPress: () => onChange(getWeekDateRange(week, 'previous')),
      }}
      later={{
        label: t('plants-counter-screen.week-selector.next-week'),
        onPress: isCurrentWeek ? undefined : () => onChange(getWeekDateRange(week, 'next')),
      }}
      style={styles.card}
    >
      <DSText typography="p1Regular" textAlign="center">
        {isCurrentWeek ? t('plants-counter-screen.week-selector.current-week') : dates}
      </DSText>
      {isCurrentWeek ? (
        <DSText typography="p3Regular" color="textTertiary" textAlign="center">
          {dates}
        </DSText>
      ) : null}
    </PeriodSlider>
  );
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    paddingVertical: DSGrid[16],
  },
});
