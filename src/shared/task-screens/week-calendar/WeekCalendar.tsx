import { DSColors } from 'design-system';
import { addWeeks } from 'date-fns';
import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useMessage, DefaultUIMessageDismissTime } from '~/shared/messages/use-message';

import { CalendarHeader } from './CalendarHeader';
import { Day, ITEM_HEIGHT } from './Day';
import { getDayLook, getWeeksOfInterval, type DayWindow, type MarkedDates } from './day-markings';

interface Props extends DayWindow {
  /** Number of weeks after the current one. */
  weeksInTheFuture: number;
  /** Only called for days between `minDate` and `maxDate`. Other days show `dayOutOfSelectRangeMessage`. */
  onDayPress: (day: Date) => void;
  dayOutOfSelectRangeMessage: string;
  markedDates?: MarkedDates;
  /** Default: the month of the first visible week. */
  title?: string;
  /** When it changes, the calendar scrolls to this offset. */
  scrollToOffset?: number;
  isScrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A list of weeks, beginning with the current one, in which the member chooses a day. */
export function WeekCalendar({
  weeksInTheFuture,
  onDayPress,
  dayOutOfSelectRangeMessage,
  markedDates = {},
  title,
  minDate,
  maxDate,
  scrollToOffset,
  isScrollEnabled = false,
  style,
}: Props) {
  const { showToast } = useMessage();
  const [weeks] = useState(() => {
    const now = new Date();
    return getWeeksOfInterval(now, addWeeks(now, weeksInTheFuture));
  });
  const [firstInView, setFirstInView] = useState(0);
  const list = useRef<FlatList<Date[]>>(null);
  useEffect(() => {
    if (scrollToOffset !== undefined)
      list.current?.scrollToOffset({ offset: scrollToOffset, animated: true });
  }, [scrollToOffset]);

  const press = (day: Date, isDisabled: boolean) => {
    if (!isDisabled) return onDayPress(day);
    showToast(dayOutOfSelectRangeMessage, { dismissAfter: DefaultUIMessageDismissTime });
  };
  return (
    <View style={[styles.calendar, style]}>
      <CalendarHeader week={weeks[firstInView] ?? weeks.at(-1)!} title={title} />
      <FlatList
        ref={list}
        data={weeks}
        extraData={markedDates}
        keyExtractor={([first]) => String(first)}
        getItemLayout={(_, index) => ({ length: ITEM_HEIGHT, offset: ITEM_HEIGHT * index, index })}
        initialNumToRender={8}
        scrollEnabled={isScrollEnabled}
        // Without this, phones scroll the page instead of the calendar.
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setFirstInView(Math.ceil(nativeEvent.contentOffset.y / ITEM_HEIGHT))}
        renderItem={({ item: week }) => (
          <View style={styles.week}>
            {week.map((day: Date) => {
              const look = getDayLook(day, markedDates, { minDate, maxDate });
              return (
                <Day key={Number(day)} date={day} {...look} onPress={() => press(day, look.isDisabled)} />
              );
            })}
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: { backgroundColor: DSColors.surfacePrimary, overflow: 'hidden' },
  week: { flexDirection: 'row' },
});
