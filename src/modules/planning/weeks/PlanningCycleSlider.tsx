import { endOfWeek, format, isSameMonth } from 'date-fns';
import { DSColors, DSGrid, DSText } from 'design-system';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { PeriodSlider } from '~/shared/navigation/PeriodSlider';
import '~/translations/en/planning';
import { t } from '~/translations/i18n';
import { newDateWithArgs } from '~/utils/dates';
import { getPlanStartDate } from '~/utils/weeks';

interface Props {
  weekOffset: number;
  isLeftButtonDisabled: boolean;
  isRightButtonDisabled: boolean;
  onMove: (direction: 'previous' | 'next') => void;
}

export const PlanningCycleSlider = memo(function PlanningCycleSlider({
  weekOffset,
  isLeftButtonDisabled,
  isRightButtonDisabled,
  onMove,
}: Props) {
  return (
    <PeriodSlider
      buttonVariant="quaternary"
      earlier={{
        label: t('planning.plan.previous-week-accessibility-label'),
        onPress: isLeftButtonDisabled ? undefined : () => onMove('previous'),
      }}
      later={{
        label: t('planning.plan.next-week-accessibility-label'),
        onPress: isRightButtonDisabled ? undefined : () => onMove('next'),
      }}
    >
      <View style={styles.pill}>
        <DSText typography="p2Regular">
          {weekOffset === 0
            ? t('planning.planning-cycle.nav-slider.this-week')
            : getSliderDateLabel(newDateWithArgs(getPlanStartDate(weekOffset)))}
        </DSText>
      </View>
    </PeriodSlider>
  );
});

/** Returns a text such as "03 - 09 Mar" or "28 Apr - 04 May". */
function getSliderDateLabel(monday: Date): string {
  const sunday = endOfWeek(monday, { weekStartsOn: 1 });
  return `${format(monday, isSameMonth(monday, sunday) ? 'dd' : 'dd MMM')} - ${format(sunday, 'dd MMM')}`;
}

const styles = StyleSheet.create({
  pill: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: 24,
    paddingHorizontal: DSGrid[16],
    paddingVertical: DSGrid[8],
  },
});
