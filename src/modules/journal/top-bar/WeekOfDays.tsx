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

/** A page of the strip. The Tab key stops there once, at the chosen day or else at the first. */
export const WeekOfDays = memo(function WeekOfDays({
  sunday,
  width,
  isInView,
  backgroundColor,
  selectedBackgroundColor,
  onPress,
}: Props) {
  // Asked for here, so that a press on a day draws no other week anew.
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
