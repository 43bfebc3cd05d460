import { endOfWeek, format, isSameMonth } from 'date-fns';
import {
  DSColors,
  DSDefaultScreenHorizontalPadding,
  DSGrid,
  DSRoundButton,
  DSRow,
  DSText,
} from 'design-system';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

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

/** Names the week that is shown, between the ways to its neighbours. */
export const PlanningCycleSlider = memo(function PlanningCycleSlider({
  weekOffset,
  isLeftButtonDisabled,
  isRightButtonDisabled,
  onMove,
}: Props) {
  return (
    <DSRow style={styles.row}>
      <DSRoundButton
        variant="quaternary"
        size="m"
        iconName="ArrowLeftSmallCentreAligned"
        accessibilityLabel={t('planning.plan.previous-week-accessibility-label')}
        isDisabled={isLeftButtonDisabled}
        onPress={() => onMove('previous')}
      />
      <View style={styles.pill}>
        <DSText typography="p2Regular" aria-live="polite">
          {weekOffset === 0
            ? t('planning.planning-cycle.nav-slider.this-week')
            : getSliderDateLabel(newDateWithArgs(getPlanStartDate(weekOffset)))}
        </DSText>
      </View>
      <DSRoundButton
        variant="quaternary"
        size="m"
        iconName="ArrowRightSmallCentreAligned"
        accessibilityLabel={t('planning.plan.next-week-accessibility-label')}
        isDisabled={isRightButtonDisabled}
        onPress={() => onMove('next')}
      />
    </DSRow>
  );
});

/** As in "03 - 09 Mar", or "28 Apr - 04 May". */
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
  row: {
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: DSDefaultScreenHorizontalPadding,
  },
});
