import { DSBorderRadius, DSColors, DSGrid, DSText } from 'design-system';
import { addDays, addWeeks, differenceInCalendarWeeks, getHours } from 'date-fns';
import { StyleSheet, View } from 'react-native';

import type { MarkedDates } from '~/shared/task-screens/week-calendar/day-markings';
import { ITEM_HEIGHT } from '~/shared/task-screens/week-calendar/Day';
import { PhaseItem } from '~/shared/task-screens/week-calendar/PhaseItem';
import { WeekCalendar } from '~/shared/task-screens/week-calendar/WeekCalendar';
import '~/translations/en/microbiome-retest';
import { t } from '~/translations/i18n';
import { getLocalDateFromDate } from '~/utils/dates';

const LAST_WEEK = 26;
const NOON = 12;

interface Props {
  selectedDate: Date | null;
  onDayPress: (day: Date) => void;
}

/** A calendar for choosing the first day of a retest. Marks its three check-in days and the test day. */
export function RetestStartDateCalendar({ selectedDate, onDayPress }: Props) {
  const { minDate, maxDate } = getStartDateWindow();
  return (
    <View style={styles.panel}>
      <WeekCalendar
        weeksInTheFuture={LAST_WEEK + 1}
        minDate={minDate}
        maxDate={maxDate}
        markedDates={markDays(selectedDate)}
        dayOutOfSelectRangeMessage={t('microbiome-retest.setup-task.calendar.out-of-range')}
        isScrollEnabled
        scrollToOffset={selectedDate ? weeksUntil(selectedDate) * ITEM_HEIGHT : 0}
        onDayPress={onDayPress}
        style={styles.calendar}
      />
      {selectedDate ? (
        <View style={styles.legend}>
          <PhaseItem
            text={t('microbiome-retest.setup-task.calendar.check-in')}
            color={DSColors.tealDecorative}
          />
          <PhaseItem
            text={t('microbiome-retest.setup-task.calendar.test-day')}
            color={DSColors.primaryBrandDefault}
          />
        </View>
      ) : (
        <DSText typography="p4Light" textAlign="center">
          {t('microbiome-retest.setup-task.calendar.select-date')}
        </DSText>
      )}
    </View>
  );
}

/** Returns the first and last day on which a retest can start. From noon on, the first one is tomorrow. */
export function getStartDateWindow(now = new Date()) {
  return { minDate: getHours(now) < NOON ? now : addDays(now, 1), maxDate: addWeeks(now, LAST_WEEK) };
}

const weeksUntil = (day: Date) =>
  Math.max(0, differenceInCalendarWeeks(day, new Date(), { weekStartsOn: 1 }));

function markDays(start: Date | null): MarkedDates {
  const today = getLocalDateFromDate(new Date());
  const dot = { [today]: { dotColor: DSColors.surfaceInverse, typography: 'p2Regular' } } as const;
  if (!start) return { days: dot };
  const [first, last, test] = [0, 2, 3].map((days) => getLocalDateFromDate(addDays(start, days)));
  return {
    days: { ...dot, [test!]: { color: DSColors.primaryBrandDefault, selected: true } },
    periods: [{ start: first!, end: last!, marking: { color: DSColors.tealDecorative } }],
  };
}

const styles = StyleSheet.create({
  calendar: { borderRadius: DSBorderRadius[16], maxHeight: 6 * ITEM_HEIGHT + 60 },
  legend: { flexDirection: 'row', gap: DSGrid[24], justifyContent: 'center' },
  panel: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    gap: DSGrid[16],
    padding: DSGrid[16],
  },
});
