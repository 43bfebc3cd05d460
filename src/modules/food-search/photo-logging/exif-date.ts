import { isISO8601 } from '~/utils/dates';

/**
 * When a photo was taken, by the clock of that place: "2024:05:01 07:30:00". Nothing for what is no date: a camera without
 * a clock writes noughts, in which a phone sees a day before the year 0.
 */
export function convertExifTimestampToDate(timestamp: string): Date | undefined {
  const date = timestamp.replace(/^(\d{4}):(\d{2}):(\d{2})[ T]/, '$1-$2-$3T');
  return isISO8601(date) ? new Date(date) : undefined;
}
