import { isISO8601 } from '~/utils/dates';

/**
 * Returns when a photo was taken, from a timestamp in local time such as "2024:05:01 07:30:00". Returns
 * `undefined` if it is invalid: cameras without a clock write only zeros, which some phones would accept as a
 * date.
 */
export function convertExifTimestampToDate(timestamp: string): Date | undefined {
  const date = timestamp.replace(/^(\d{4}):(\d{2}):(\d{2})[ T]/, '$1-$2-$3T');
  return isISO8601(date) ? new Date(date) : undefined;
}
