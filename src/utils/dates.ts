import { addDays, differenceInCalendarDays, set, startOfDay } from 'date-fns';

import { sentryService } from '~/platform/crash-reports/sentry-service';

const ISO_8601 =
  /^-?(?:[1-9]\d{4,}|\d{4})-(?:0[1-9]|1[0-2])-(?:0[1-9]|[12]\d|3[01])T(?:[01]\d|2[0-3]):[0-5]\d:[0-5]\d(?:\D\d+)?(?:Z|[+-](?:[01]\d|2[0-3]):[0-5]\d)?$/;
const LOCAL_DATE = /^(\d{4})-(0?[1-9]|1[0-2])-(0?[1-9]|[12]\d|3[01])$/;
const CLOCK = /^([01]\d|2[0-3]):([0-5]\d)$/;

/** Caches the results of a test, because lists contain the same dates again and again. */
function remembered(test: (text: string) => boolean) {
  const answers = new Map<string, boolean>();
  return (text: string) => {
    let answer = answers.get(text);
    if (answer === undefined) {
      answer = test(text);
      answers.set(text, answer);
    }
    return answer;
  };
}

export const isISO8601 = remembered((text) => ISO_8601.test(text));
export const isLocalDateString = remembered((text) => LOCAL_DATE.test(text));

/** Returns local midnight at the start of a day such as "2025-03-04". */
export function getDateFromLocalDate(text: string): Date {
  const [, year, month, day] = LOCAL_DATE.exec(text) ?? [];
  const date = new Date(0);
  date.setFullYear(Number(year), Number(month) - 1, Number(day));
  date.setHours(0, 0, 0, 0);
  return date;
}

export type DateValue = Date | number | string | null | undefined;

/**
 * Converts any date value in the app to a `Date`. Throws if a text can't be read, and reports it. `null`
 * gives 1970, and `undefined` gives an invalid date.
 */
export function newDateWithArgs(value?: DateValue): Date {
  if (value === null) return new Date(0);
  if (value === undefined) return new Date(Number.NaN);
  if (typeof value === 'number') return new Date(value);
  if (value instanceof Date) return new Date(value.getTime());
  if (typeof value === 'string') {
    if (isISO8601(value)) return new Date(value);
    if (isLocalDateString(value)) return getDateFromLocalDate(value);
  }
  sentryService.captureException({
    title: 'Date Conversion Error',
    message: 'Invalid date for conversion',
    extra: { dateToInstantiate: value },
  });
  throw new Error(`LocalDate ${String(value)} is invalid for conversion.`);
}

const twoDigits = (part: number) => (part < 10 ? `0${part}` : String(part));

/**
 * Returns the local date, such as "2025-03-04". Must be fast, because it runs for thousands of events when
 * the app starts.
 */
export const getLocalDateFromDate = (date: Date): string =>
  `${String(date.getFullYear()).padStart(4, '0')}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;

/** Returns this date with the current time of day, for entries that the member adds to another day. */
export function atThisTimeOfDay(date: Date): Date {
  const now = new Date();
  return set(date, { hours: now.getHours(), minutes: now.getMinutes(), seconds: now.getSeconds() });
}

export const calendarDaysBetweenTwoDates = ({ start, end }: { start: Date; end: Date }): number =>
  differenceInCalendarDays(end, start);

/** @public No screen uses this function. */
export const convertDateToMinutesInDay = (date: Date): number => date.getHours() * 60 + date.getMinutes();

export function convertHHmmToDate(text: string): Date {
  const [, hours, minutes] = CLOCK.exec(text) ?? [];
  if (hours === undefined) throw new Error(`Invalid time format: ${text}. Expected format: HH:MM`);
  const date = startOfDay(new Date(0));
  date.setHours(Number(hours), Number(minutes));
  return date;
}

/** Rounds down to a quarter of an hour. Changes the given date and returns it. */
export function roundTimeToNearestQuarter(date: Date): Date {
  date.setMinutes(Math.floor(date.getMinutes() / 15) * 15, 0);
  return date;
}

export function getTimeRemainingUntilMidnight(): { hours: number; minutes: number } {
  const now = new Date();
  const lastMoment = startOfDay(addDays(now, 1)).getTime() - 1;
  const minutes = Math.ceil((lastMoment - now.getTime()) / 60_000);
  return { hours: Math.floor(minutes / 60), minutes: minutes % 60 };
}

/** Returns the English name of the weekday, such as "Monday", in every language. */
export const getFullDayName = (date: Date): string => date.toLocaleDateString('en-US', { weekday: 'long' });
