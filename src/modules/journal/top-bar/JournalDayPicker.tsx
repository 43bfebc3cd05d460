import { useIsFocused } from '@react-navigation/native';
import { addDays, addWeeks, startOfWeek, subWeeks } from 'date-fns';
import { DSScreenColumn } from 'design-system';
import { standsAmongPages } from 'design-system/base/stands-among-pages';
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

/** The neighbours of a week have their scores before it is left, so those beyond may wait for a finger that pages on. */
const REST_MS = 500;

/** Fetches the scores of the shown week and of its neighbours. By itself, as the weeks needn't be drawn anew for it. */
function ScoresAround() {
  const sunday = startOfWeek(useSettled(useAppSelector(selectJournalDateAsDate), REST_MS));
  const span = {
    startDate: getLocalDateFromDate(subWeeks(sunday, 1)),
    endDate: getLocalDateFromDate(addDays(addWeeks(sunday, 1), 6)),
  };
  useDayScoreSeriesQuery(span, { selectFromResult: () => ({}) });
  return null;
}

/** The days of the programme, a week at a time. */
export function JournalDayPicker(props: Props) {
  const isFocused = useIsFocused();
  // The next week is drawn bit by bit: in one go it would hold up the swipe that brings it into view.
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

/** As many weeks are laid out on each side as a quick finger may pass; only the next one is drawn. */
const WEEKS_LAID_OUT = 3;

/**
 * Between the days of the strip the arrow keys lead on, as the Tab key stops there only once. Other than choices, they end
 * with the last one, and up and down scroll the diary.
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
  /** Of the day that the diary shows: when it gets another one, the strip follows. */
  weekInView: number;
  /** By hand, to another week. The strip comes back once the diary does. */
  isTurned: boolean;
  isFocused: boolean;
}

// Within `memo` itself, an effect event would know the first week for ever: a fault of React’s until 19.3.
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

  /** Where the strip stands. While another day is being drawn, `shownWeek` is ahead of it. */
  const placeInView = useRef(shownWeek);
  const showWeek = () => {
    placeInView.current = shownWeek;
    strip.current?.scrollTo({ x: shownWeek * width, animated: false });
  };
  const returnToWeek = useEffectEvent(showWeek);
  // Under another screen the strip may have lost its place.
  useLayoutEffect(() => {
    if (isFocused) returnToWeek();
  }, [width, weeks, isFocused, weekInView]);
  useLayoutEffect(() => {
    if (!isTurned) returnToWeek();
  }, [isTurned]);

  // Hidden by another screen it has no width, and can't be scrolled until it shows again.
  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    if (layout.width === width) showWeek();
    else if (layout.width > 0) setWidth(layout.width);
  }

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    if (!standsAmongPages(nativeEvent.layoutMeasurement.width, width)) return;
    const newPlace = Math.round(nativeEvent.contentOffset.x / width);
    const sunday = weeks[newPlace];
    if (!isFocused || !sunday || newPlace === placeInView.current) return;
    placeInView.current = newPlace;
    dispatch(journalDateSelected(addDays(sunday, 6)));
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
