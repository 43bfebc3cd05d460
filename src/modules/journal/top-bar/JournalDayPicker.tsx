import { useIsFocused } from '@react-navigation/native';
import { addDays, addWeeks, isSameDay, isToday, subWeeks } from 'date-fns';
import { DSScreenColumn } from 'design-system';
import { StoryPageFrame } from 'design-system/blocks/stories/StoryPageFrame';
import {
  memo,
  useCallback,
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import {
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { findEvent } from '~/domain/test-programme/participant-events';
import { afterInteractions } from '~/platform/deferred-work';
import { getJournalData } from '~/services/journal/journal-thunks';
import { useDayScoreSeriesQuery } from '~/services/scoring/endpoints';
import { DatePickerCircularProgress } from '~/shared/diary/DatePickerCircularProgress';
import { standsAmongPages } from '~/shared/lists/use-pager';
import { useParticipantEvents } from '~/shared/test-programme/use-participant-events';
import { useStudyStartDate } from '~/store/slices/auth-selectors';
import {
  journalDateSelected,
  selectJournalDateAsDate,
  selectJournalViewingDate,
  updateViewingDate,
} from '~/store/slices/journal';
import { setDayScore } from '~/store/slices/user-profile';
import { useAppDispatch, useAppSelector } from '~/store/store';
import { getLocalDateFromDate, newDateWithArgs } from '~/utils/dates';

import { findWeek, getDiaryWeeks } from './weeks';

interface Props {
  backgroundColor: string;
  selectedBackgroundColor: string;
  onDateSelected: (day: Date) => Promise<void>;
}

const GAP_BETWEEN_WEEKS = 28;

/** Fetches the scores of the shown week and of its neighbours. By itself, as the weeks needn't be drawn anew for it. */
function ScoresAround({ sunday, isFocused }: { sunday: Date; isFocused: boolean }) {
  const dispatch = useAppDispatch();
  const { data } = useDayScoreSeriesQuery({
    startDate: getLocalDateFromDate(subWeeks(sunday, 1)),
    endDate: getLocalDateFromDate(addDays(addWeeks(sunday, 1), 6)),
  });
  useEffect(() => {
    if (data && isFocused) dispatch(setDayScore(data));
  }, [dispatch, data, isFocused]);
  return null;
}

/** The days of the programme, a week at a time. */
export function JournalDayPicker(props: Props) {
  // The next week is drawn bit by bit: in one go it would hold up the swipe that brings it into view.
  const journalDate = useDeferredValue(useAppSelector(selectJournalDateAsDate));
  return <WeekStrip {...props} journalDate={journalDate} />;
}

const WeekStrip = memo(function WeekStrip({
  journalDate,
  backgroundColor,
  selectedBackgroundColor,
  onDateSelected,
}: Props & { journalDate: Date }) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const window = useWindowDimensions();
  const [width, setWidth] = useState(Math.min(window.width, DSScreenColumn.maxWidth));
  const strip = useRef<ScrollView>(null);

  const { completedEvents } = useParticipantEvents();
  const boxScannedAt = findEvent(completedEvents, ParticipantEventKey.BoxScanned)?.measured_at;
  const studyStart = useStudyStartDate();
  const weeks = useMemo(
    () => getDiaryWeeks(boxScannedAt ? newDateWithArgs(boxScannedAt) : studyStart),
    [boxScannedAt, studyStart],
  );
  const shownWeek = findWeek(weeks, journalDate);

  const showWeek = () => strip.current?.scrollTo({ x: shownWeek * width, animated: false });
  const returnToWeek = useEffectEvent(showWeek);
  // Under another screen the strip may have lost its place.
  useLayoutEffect(() => {
    if (isFocused) returnToWeek();
  }, [width, weeks, isFocused]);

  // Hidden by another screen it has no width, and can't be scrolled until it shows again.
  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    if (layout.width === width) showWeek();
    else if (layout.width > 0) setWidth(layout.width);
  }

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    if (!standsAmongPages(nativeEvent, width)) return;
    const sunday = weeks[Math.round(nativeEvent.contentOffset.x / width)];
    if (isFocused && sunday && weeks[shownWeek] !== sunday) dispatch(journalDateSelected(addDays(sunday, 6)));
  }

  const selectDay = useCallback(
    (day: Date) => {
      dispatch(updateViewingDate(day));
      // Asked for any sooner, the day's data would hold up the frame that shows it as chosen.
      afterInteractions(() => {
        void onDateSelected(day);
        void dispatch(getJournalData({ date: day }));
      });
    },
    [dispatch, onDateSelected],
  );

  return (
    <>
      <ScoresAround sunday={weeks[shownWeek] ?? journalDate} isFocused={isFocused} />
      <ScrollView
        ref={strip}
        horizontal
        pagingEnabled
        contentOffset={{ x: shownWeek * width, y: 0 }}
        onLayout={measure}
        onScroll={follow}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        testID="day-picker"
      >
        {weeks.map((sunday, index) => (
          <StoryPageFrame key={sunday.getTime()} isCurrent={index === shownWeek} style={{ width }}>
            {Math.abs(index - shownWeek) <= 1 ? (
              <Week
                sunday={sunday}
                width={width}
                backgroundColor={backgroundColor}
                selectedBackgroundColor={selectedBackgroundColor}
                onPress={selectDay}
              />
            ) : null}
          </StoryPageFrame>
        ))}
      </ScrollView>
    </>
  );
});

const isInWeek = (day: Date, sunday: Date) => day >= sunday && day < addWeeks(sunday, 1);

interface WeekProps extends Omit<Props, 'onDateSelected'> {
  sunday: Date;
  width: number;
  onPress: (day: Date) => void;
}

const Week = memo(function Week({
  sunday,
  width,
  backgroundColor,
  selectedBackgroundColor,
  onPress,
}: WeekProps) {
  // Asked for here, so that a press on a day draws no other week anew.
  const selectedDay = useAppSelector((state) => {
    const day = selectJournalViewingDate(state);
    return isInWeek(day, sunday) ? day : undefined;
  });
  const days = useMemo(() => Array.from({ length: 7 }, (_, place) => addDays(sunday, place)), [sunday]);
  return (
    <View style={styles.week}>
      {days.map((day) => {
        const isSelected = selectedDay !== undefined && isSameDay(day, selectedDay);
        return (
          <DatePickerCircularProgress
            key={day.getTime()}
            date={day}
            today={isToday(day)}
            width={(width - GAP_BETWEEN_WEEKS) / 7}
            gapBetweenWeeks={GAP_BETWEEN_WEEKS}
            isSelected={isSelected}
            backgroundColor={isSelected ? selectedBackgroundColor : backgroundColor}
            onPress={onPress}
          />
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({ week: { flexDirection: 'row' } });
