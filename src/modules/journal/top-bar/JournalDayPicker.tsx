import { useIsFocused } from '@react-navigation/native';
import { addDays, addWeeks, startOfWeek, subWeeks } from 'date-fns';
import { DSScreenColumn } from 'design-system';
import { matchesPageLength } from 'design-system/base/matches-page-length';
import { useFirstOffset } from 'design-system/base/use-first-offset';
import { useSettled } from 'design-system/base/use-settled';
import {
  memo,
  useCallback,
  useDeferredValue,
  useEffectEvent,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
  type KeyboardEvent,
} from 'react';
import {
  ScrollView,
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
import { useParticipantEvents } from '~/shared/test-programme/use-participant-events';
import { useStudyStartDate } from '~/store/slices/auth-selectors';
import {
  journalDateSelected,
  selectJournalDateAsDate,
  selectJournalViewingDate,
  updateViewingDate,
} from '~/store/slices/journal';
import { useAppDispatch, useAppSelector } from '~/store/store';
import { getLocalDateFromDate, newDateWithArgs } from '~/utils/dates';

import { WeekOfDays } from './WeekOfDays';
import { findWeek, getDiaryWeeks } from './weeks';

interface Props {
  backgroundColor: string;
  selectedBackgroundColor: string;
  onDateSelected: (day: Date) => Promise<void>;
}

/** Delay before more scores are loaded after a swipe. The scores of the next week are already there. */
const REST_MS = 500;

/**
 * Loads the scores of the week in the strip, and of the weeks before and after it. A component of its own, so
 * that this doesn't re-render the weeks.
 */
function ScoresAround() {
  const sunday = startOfWeek(useSettled(useAppSelector(selectJournalDateAsDate), REST_MS));
  const span = {
    startDate: getLocalDateFromDate(subWeeks(sunday, 1)),
    endDate: getLocalDateFromDate(addDays(addWeeks(sunday, 1), 6)),
  };
  useDayScoreSeriesQuery(span, { selectFromResult: () => ({}) });
  return null;
}

/** Shows the days of the programme, one week at a time. */
export function JournalDayPicker(props: Props) {
  const isFocused = useIsFocused();
  // Deferred, because rendering the next week at once would block the swipe that shows it.
  const journalDate = useDeferredValue(useAppSelector(selectJournalDateAsDate));
  const weekInView = useDeferredValue(
    useAppSelector((state) => startOfWeek(selectJournalViewingDate(state)).getTime()),
  );
  const isTurned = useDeferredValue(useAppSelector(({ journal }) => journal.journalDate !== undefined));
  return (
    <>
      <ScoresAround />
      <WeekStrip
        {...props}
        journalDate={journalDate}
        weekInView={weekInView}
        isTurned={isTurned}
        isFocused={isFocused}
      />
    </>
  );
}

/**
 * Number of weeks on each side that have a place in the strip: as many as a quick swipe can pass. Only the
 * nearest ones show their days.
 */
const WEEKS_LAID_OUT = 3;

/**
 * Moves the focus between the days with the left and right arrow keys, because the Tab key stops only once in
 * the strip. The focus doesn't wrap around. The up and down keys still scroll the diary.
 */
function moveByKey(event: KeyboardEvent<HTMLElement>) {
  const step = { ArrowLeft: -1, ArrowRight: 1 }[event.key];
  if (!step) return;
  event.preventDefault();
  const days = [...event.currentTarget.querySelectorAll<HTMLElement>('[role="button"]')];
  days[days.indexOf(event.target as HTMLElement) + step]?.focus();
}
const browserProps = { onKeyDown: moveByKey };

interface StripProps extends Props {
  journalDate: Date;
  /**
   * Start of the week that contains the diary's day, as a timestamp. When it changes, the strip scrolls to
   * that week.
   */
  weekInView: number;
  /**
   * True after the member has swiped to another week. When it turns false, the strip scrolls back to the
   * diary's week.
   */
  isTurned: boolean;
  isFocused: boolean;
}

// Keeps the hooks out of the `memo` component. Before React 19.3, an effect event in there would always see
// the first props.
const WeekStrip = memo((props: StripProps) => <Weeks {...props} />);

function Weeks({
  journalDate,
  weekInView,
  isTurned,
  isFocused,
  backgroundColor,
  selectedBackgroundColor,
  onDateSelected,
}: StripProps) {
  const dispatch = useAppDispatch();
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
  const firstOffset = useFirstOffset(shownWeek * width);
  const firstLaidOut = Math.max(0, shownWeek - WEEKS_LAID_OUT);

  /**
   * Index of the week to which the strip is scrolled. `shownWeek` can differ from it until the strip has
   * re-rendered.
   */
  const placeInView = useRef(shownWeek);
  const showWeek = () => {
    placeInView.current = shownWeek;
    strip.current?.scrollTo({ x: shownWeek * width, animated: false });
  };
  const returnToWeek = useEffectEvent(showWeek);
  // Below another screen, the strip can lose its position. So it is restored when this screen is focused
  // again.
  useLayoutEffect(() => {
    if (isFocused) returnToWeek();
  }, [width, weeks, isFocused, weekInView]);
  useLayoutEffect(() => {
    if (!isTurned) returnToWeek();
  }, [isTurned]);

  // Below another screen, the strip has no width and can't scroll. So it scrolls to its week once it is
  // visible again.
  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    if (layout.width === width) showWeek();
    else if (layout.width > 0) setWidth(layout.width);
  }

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    if (!matchesPageLength(nativeEvent.layoutMeasurement.width, width)) return;
    const newPlace = Math.round(nativeEvent.contentOffset.x / width);
    const sunday = weeks[newPlace];
    if (!isFocused || !sunday || newPlace === placeInView.current) return;
    placeInView.current = newPlace;
    dispatch(journalDateSelected(addDays(sunday, 6)));
  }

  const selectDay = useCallback(
    (day: Date) => {
      dispatch(updateViewingDate(day));
      // Loading the data at once would delay the frame that shows the day as selected.
      afterInteractions(() => {
        void onDateSelected(day);
        void dispatch(getJournalData({ date: day }));
      });
    },
    [dispatch, onDateSelected],
  );

  return (
    <ScrollView
      {...browserProps}
      ref={strip}
      horizontal
      pagingEnabled
      contentOffset={firstOffset}
      contentContainerStyle={{ paddingLeft: firstLaidOut * width, width: weeks.length * width }}
      onLayout={measure}
      onScroll={follow}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      testID="day-picker"
    >
      {weeks.slice(firstLaidOut, shownWeek + WEEKS_LAID_OUT + 1).map((sunday, place) => {
        const distance = Math.abs(firstLaidOut + place - shownWeek);
        return (
          <View key={sunday.getTime()} style={{ width }}>
            {distance <= 1 ? (
              <WeekOfDays
                sunday={sunday}
                width={width}
                isInView={distance === 0}
                backgroundColor={backgroundColor}
                selectedBackgroundColor={selectedBackgroundColor}
                onPress={selectDay}
              />
            ) : null}
          </View>
        );
      })}
    </ScrollView>
  );
}
