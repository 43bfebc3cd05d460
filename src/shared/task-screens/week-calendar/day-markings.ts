import type { DSText } from 'design-system';
import {
  addDays,
  eachDayOfInterval,
  eachWeekOfInterval,
  isAfter,
  isBefore,
  isSameDay,
  startOfDay,
} from 'date-fns';
import type { ComponentProps } from 'react';

import { getDateFromLocalDate, getLocalDateFromDate } from '~/utils/dates';

export interface DayMarking {
  /** Background colour. */
  color?: string;
  /** Whether this is the chosen day. If so, its marking replaces that of a period. */
  selected?: boolean;
  dotColor?: string;
  textColor?: ComponentProps<typeof DSText>['color'];
  typography?: ComponentProps<typeof DSText>['typography'];
}

/** Days are local dates such as "2025-03-04". Periods include both ends. */
export interface MarkedDates {
  days?: Readonly<Record<string, DayMarking>>;
  periods?: readonly { start: string; end: string; marking: DayMarking }[];
}

export interface DayWindow {
  minDate?: Date;
  maxDate?: Date;
}

/** How a day is drawn. Consecutive days form a band, whose first and last day are rounded. */
export interface DayLook {
  marking: DayMarking;
  isDisabled: boolean;
  isStart: boolean;
  isEnd: boolean;
  isCircle: boolean;
}

const MONDAY = { weekStartsOn: 1 } as const;

/** Returns the days of each week, from the week of `start` to the week of `end`. */
export const getWeeksOfInterval = (start: Date, end: Date): Date[][] =>
  eachWeekOfInterval({ start, end }, MONDAY).map((monday) =>
    eachDayOfInterval({ start: monday, end: addDays(monday, 6) }),
  );

export function getDayLook(
  date: Date,
  { days, periods }: MarkedDates,
  { minDate, maxDate }: DayWindow,
): DayLook {
  const isTooEarly = minDate !== undefined && isBefore(date, startOfDay(minDate));
  const isTooLate = maxDate !== undefined && isAfter(date, startOfDay(maxDate));
  const isDisabled = isTooEarly || isTooLate;
  const ownMarking = days?.[getLocalDateFromDate(date)] ?? {};
  const period = periods?.find(
    ({ start, end }) => date >= getDateFromLocalDate(start) && date <= getDateFromLocalDate(end),
  );
  if (period) {
    return {
      marking: ownMarking.selected ? ownMarking : period.marking,
      isDisabled,
      isStart: isSameDay(date, getDateFromLocalDate(period.start)),
      isEnd: isSameDay(date, getDateFromLocalDate(period.end)),
      isCircle: ownMarking.selected ?? false,
    };
  }
  return {
    marking: ownMarking,
    isDisabled,
    isStart: isTooLate && isSameDay(date, addDays(maxDate, 1)),
    isEnd: isTooEarly && isSameDay(date, addDays(minDate, -1)),
    isCircle: Boolean(ownMarking.selected || ownMarking.color),
  };
}
