import { addDays, addMonths, addWeeks, differenceInWeeks, startOfWeek } from 'date-fns';
import { DSBorderRadius, DSColors, DSGrid, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { ITEM_HEIGHT } from '~/shared/task-screens/week-calendar/Day';
import { PhaseItem } from '~/shared/task-screens/week-calendar/PhaseItem';
import { WeekCalendar } from '~/shared/task-screens/week-calendar/WeekCalendar';
import '~/translations/en/study-start-date';
import { t } from '~/translations/i18n';
import { getLocalDateFromDate } from '~/utils/dates';
import { formatDateLocale } from '~/utils/format-dates';
import { useToday } from '~/utils/use-today';

const WEEKS_AHEAD = 6;

interface Props {
  selectedDate: Date | undefined;
  onDayPress: (day: Date) => void;
}

/** A calendar of the next six weeks. The first day that members can choose is tomorrow. */
export function SelectStudyStartDateCalendar({ selectedDate, onDayPress }: Props) {
  const now = useToday();
  const today = { dotColor: DSColors.textPrimary };
  const selected = { color: DSColors.surfaceBrandPrimary, selected: true };
  const month = (date: Date) => formatDateLocale(date, 'MMM');
  return (
    <View style={styles.panel}>
      <WeekCalendar
        weeksInTheFuture={WEEKS_AHEAD}
        minDate={addDays(now, 1)}
        maxDate={addWeeks(now, WEEKS_AHEAD)}
        markedDates={{
          days: {
            [getLocalDateFromDate(now)]: today,
            ...(selectedDate && { [getLocalDateFromDate(selectedDate)]: selected }),
          },
        }}
        title={`${month(now)} & ${month(addMonths(now, 1))}, ${now.getFullYear()}`}
        onDayPress={onDayPress}
        dayOutOfSelectRangeMessage={t(
          'select-study-start-date.clear-testing-b-flow.toast-select-date-within-6-weeks',
        )}
        // The calendar isn't high enough for all weeks.
        isScrollEnabled
        scrollToOffset={selectedDate ? ITEM_HEIGHT * differenceInWeeks(startOfWeek(selectedDate), now) : 0}
        style={styles.calendar}
      />
      <View style={styles.legend}>
        {selectedDate ? (
          <PhaseItem
            text={t('select-study-start-date.clear-testing-b-flow.feedback-tips.title')}
            color={DSColors.surfaceBrandPrimary}
          />
        ) : (
          <DSText typography="p4Light" textAlign="center">
            {t('select-study-start-date.clear-testing-b-flow.date-selection-info')}
          </DSText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: { maxHeight: WEEKS_AHEAD * ITEM_HEIGHT + 60 },
  legend: { alignItems: 'center', paddingVertical: DSGrid[16] },
  panel: { backgroundColor: DSColors.surfacePrimary, borderRadius: DSBorderRadius[16], overflow: 'hidden' },
});
