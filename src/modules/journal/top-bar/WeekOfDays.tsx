import { addDays, addWeeks, isSameDay, isToday } from 'date-fns';
import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { DatePickerCircularProgress } from '~/shared/diary/DatePickerCircularProgress';
import { useDayScores } from '~/shared/diary/use-day-scores';
import { selectJournalViewingDate } from '~/store/slices/journal';
import { useAppSelector } from '~/store/store';

const GAP_BETWEEN_WEEKS = 28;

const isInWeek = (day: Date, sunday: Date) => day >= sunday && day < addWeeks(sunday, 1);

interface Props {
  sunday: Date;
  width: number;
  isInView: boolean;
  backgroundColor: string;
  selectedBackgroundColor: string;
  onPress: (day: Date) => void;
}

/**
 * Shows one week of the strip. The Tab key only stops in the visible week: at the selected day, or at the
 * first day if none is selected.
 */
export const WeekOfDays = memo(function WeekOfDays({
  sunday,
  width,
  isInView,
  backgroundColor,
  selectedBackgroundColor,
  onPress,
}: Props) {
  // Selected here and not in the parent, so that a press on a day doesn't re-render the other weeks.
  const selectedDay = useAppSelector((state) => {
    const day = selectJournalViewingDate(state);
    return isInWeek(day, sunday) ? day : undefined;
  });
  const days = useMemo(() => Array.from({ length: 7 }, (_, place) => addDays(sunday, place)), [sunday]);
  const scores = useDayScores(days);
  return (
    <View style={styles.week}>
      {days.map((day, place) => {
        const isSelected = selectedDay !== undefined && isSameDay(day, selectedDay);
        return (
          <DatePickerCircularProgress
            key={day.getTime()}
            date={day}
            score={scores[place]}
            today={isToday(day)}
            width={(width - GAP_BETWEEN_WEEKS) / 7}
            gapBetweenWeeks={GAP_BETWEEN_WEEKS}
            isSelected={isSelected}
            isTabStop={isInView && (selectedDay ? isSelected : place === 0)}
            backgroundColor={isSelected ? selectedBackgroundColor : backgroundColor}
            onPress={onPress}
          />
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({ week: { flexDirection: 'row' } });
