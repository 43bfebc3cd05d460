import { addDays, differenceInCalendarDays, startOfDay } from 'date-fns';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DSRow } from '../../base/DSRow';
import { DSColors } from '../tokens/colors';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';
import { WHEEL_ROW_HEIGHT, WheelColumn } from './WheelColumn';

/** Number of days that members can choose before and after the initial date. */
const DAYS_BACK = 366;
const DAYS_AHEAD = 366;

interface Props {
  date: Date;
  onDateChange: (date: Date) => void;
  mode?: 'datetime' | 'date' | 'time';
  minuteInterval?: 1 | 15;
  usesTwentyFourHourClock: boolean;
  formatDay: (day: Date) => string;
  testID?: string;
}

const pad = (value: number) => String(value).padStart(2, '0');

/** A picker for a day and a time, with a wheel for each part. */
export function DSDateTimeWheel({
  date,
  onDateChange,
  mode = 'datetime',
  minuteInterval = 1,
  usesTwentyFourHourClock,
  formatDay,
  testID,
}: Props) {
  const [firstDay] = useState(() => addDays(startOfDay(date), -DAYS_BACK));
  const hours = date.getHours();

  const change = (set: (changed: Date) => void) => {
    const changed = new Date(date);
    set(changed);
    onDateChange(changed);
  };
  const setDay = (index: number) =>
    change((changed) => {
      const day = addDays(firstDay, index);
      changed.setFullYear(day.getFullYear(), day.getMonth(), day.getDate());
    });
  const setHours = (value: number) => change((changed) => changed.setHours(value));

  return (
    <DSRow testID={testID} style={styles.wheel}>
      <View style={styles.middle} />
      {mode === 'time' ? null : (
        <WheelColumn
          accessibilityLabel="Day"
          width={140}
          count={DAYS_BACK + DAYS_AHEAD + 1}
          textAt={(index) => formatDay(addDays(firstDay, index))}
          index={differenceInCalendarDays(date, firstDay)}
          onChange={setDay}
        />
      )}
      {mode === 'date' ? null : (
        <>
          <WheelColumn
            accessibilityLabel="Hour"
            width={DSGrid[56]}
            count={usesTwentyFourHourClock ? 24 : 12}
            textAt={(index) => (usesTwentyFourHourClock ? pad(index) : String(index || 12))}
            index={usesTwentyFourHourClock ? hours : hours % 12}
            onChange={(index) => setHours(usesTwentyFourHourClock || hours < 12 ? index : index + 12)}
          />
          <WheelColumn
            accessibilityLabel="Minute"
            width={DSGrid[56]}
            count={60 / minuteInterval}
            textAt={(index) => pad(index * minuteInterval)}
            index={Math.floor(date.getMinutes() / minuteInterval)}
            onChange={(index) => change((changed) => changed.setMinutes(index * minuteInterval, 0, 0))}
          />
          {usesTwentyFourHourClock ? null : (
            <WheelColumn
              accessibilityLabel="AM or PM"
              width={DSGrid[56]}
              count={2}
              textAt={(index) => (index === 0 ? 'AM' : 'PM')}
              index={hours < 12 ? 0 : 1}
              onChange={(index) => setHours((hours % 12) + 12 * index)}
            />
          )}
        </>
      )}
    </DSRow>
  );
}

const styles = StyleSheet.create({
  middle: {
    backgroundColor: DSColors.surfaceQuinary,
    borderRadius: DSBorderRadius[8],
    height: WHEEL_ROW_HEIGHT,
    left: 0,
    position: 'absolute',
    right: 0,
    top: WHEEL_ROW_HEIGHT,
  },
  wheel: { alignSelf: 'center', height: 3 * WHEEL_ROW_HEIGHT, justifyContent: 'center', minWidth: 300 },
});
