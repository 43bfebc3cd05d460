import { addMinutes, endOfDay, isToday, min, startOfSecond, startOfToday } from 'date-fns';
import { useState, type ComponentProps } from 'react';

import { findTimeAfterSetMeal, type LoggedMeal } from '~/domain/set-meals/logged-set-meals';
import { getBreakfastDueTime, isTestDayOver } from '~/domain/test-programme/test-day';
import { useHardwareBack } from '~/platform/hardware-back/use-hardware-back';
import { useGetMealsForDateQuery } from '~/services/journal/endpoints';
import { LoadedScreen } from '~/shared/lists/LoadedScreen';
import { useJournalViewingDateAsDate } from '~/store/slices/journal';
import { newDateWithArgs } from '~/utils/dates';

import { TaskMeasurementTimePicker } from './TaskMeasurementTimePicker';

interface Props extends Omit<ComponentProps<typeof TaskMeasurementTimePicker>, 'initialDateTime'> {
  /** In ISO 8601 format. Missing for a test meal or blood test that isn't logged yet. */
  recordedAt?: string;
  /** The day of the test, as a local date. Default: the day that the diary shows. */
  day?: string;
  /** Returns when the test meal or blood test was due, by the meals of its day. */
  findDueTime: (meals: readonly LoggedMeal[]) => Date | undefined;
  /** Minutes from breakfast to the test meal or blood test. Used if `findDueTime` returns `undefined`. */
  minutesAfterBreakfast?: number;
}

/**
 * Asks when a test meal was eaten or a test's blood was taken. The picker begins with the recorded time, or the present one.
 * If the test day is over, it begins with the time at which the meal or blood test was due.
 */
export function TestTimePicker({
  recordedAt,
  day,
  findDueTime,
  minutesAfterBreakfast = 0,
  ...picker
}: Props) {
  const viewingDate = useJournalViewingDateAsDate();
  const [date] = useState(() => min([day ? newDateWithArgs(day) : viewingDate, startOfToday()]));
  const { endsAtMidnight = false } = picker;
  // Without milliseconds, like every time that the member chooses.
  const [now] = useState(() => startOfSecond(new Date()));
  const [isLate] = useState(
    () => recordedAt === undefined && (endsAtMidnight ? !isToday(date) : isTestDayOver(date)),
  );
  const meals = useGetMealsForDateQuery(date, { skip: !isLate });
  const isLoading = isLate && meals.currentData === undefined;
  // Once the picker is open, it handles the phone's back button itself.
  useHardwareBack(() => {
    if (!isLoading || !picker.onBack) return false;
    picker.onBack();
    return true;
  });
  if (!isLate) {
    const time = recordedAt === undefined ? now : newDateWithArgs(recordedAt);
    return <TaskMeasurementTimePicker {...picker} initialDateTime={time} />;
  }
  return (
    <LoadedScreen query={meals} back={picker.onBack}>
      {(eaten) => {
        const dueTime =
          findDueTime(eaten) ??
          findTimeAfterSetMeal(eaten, 'Breakfast', minutesAfterBreakfast) ??
          addMinutes(getBreakfastDueTime(date), minutesAfterBreakfast);
        // After a late breakfast, the next test may be due after midnight. Members can't choose the day here.
        return <TaskMeasurementTimePicker {...picker} initialDateTime={min([dueTime, endOfDay(date)])} />;
      }}
    </LoadedScreen>
  );
}
