// Days are local dates in the form yyyy-MM-dd. As texts, they can be compared with `<` and `>`.

const HOUR_MS = 3600 * 1000;
const DAY_MS = 24 * HOUR_MS;

// These locales write dates as yyyy-MM-dd, and times as HH:mm.
const DATE = { locale: 'en-CA', dateStyle: 'short' } as const;
const CLOCK = { locale: 'en-GB', timeStyle: 'short' } as const;

// Formatters are cached, because creating one takes much longer than using it.
const formatters = new Map<string, Intl.DateTimeFormat>();
/**
 * Limits the cache. There are fewer time zones, but requests can write each in many ways, such as
 * "europe/LONDON".
 */
const MOST_FORMATTERS = 1000;

function formatterFor(
  timeZone: string,
  { locale, ...style }: typeof DATE | typeof CLOCK,
): Intl.DateTimeFormat {
  const key = `${locale} ${timeZone}`;
  const known = formatters.get(key);
  if (known) return known;
  const formatter = new Intl.DateTimeFormat(locale, { timeZone, ...style });
  if (formatters.size >= MOST_FORMATTERS) formatters.clear();
  formatters.set(key, formatter);
  return formatter;
}

/** Returns the local date of a moment in the time zone. */
export const dayOf = (moment: Date | string, timeZone: string): string =>
  formatterFor(timeZone, DATE).format(new Date(moment));

/** Returns the local date of a day that begins at `start`. Returns `start` itself if it is already a date. */
export const toLocalDay = (start: string, timeZone: string): string =>
  start.length === 'yyyy-MM-dd'.length
    ? start
    : // Noon is on the same date, even if the phone is now in a time zone some hours away.
      dayOf(new Date(Date.parse(start) + DAY_MS / 2), timeZone);

export function hourOf(moment: Date | string, timeZone: string): number {
  const [hours = 0, minutes = 0] = formatterFor(timeZone, CLOCK)
    .format(new Date(moment))
    .split(':')
    .map(Number);
  return hours + minutes / 60;
}

/**
 * Returns how far the clocks in the time zone are ahead of UTC, in milliseconds. Negative if they are behind.
 */
export function offsetOf(moment: number, timeZone: string): number {
  const minute = moment - (moment % 60_000);
  const clockShows =
    Date.parse(dayOf(new Date(minute), timeZone)) + hourOf(new Date(minute), timeZone) * HOUR_MS;
  return Math.round(clockShows - minute);
}

/** Returns the UTC time of 9:00 on the day in the time zone. */
export function morningOf(day: string, timeZone: string): string {
  const inUtc = Date.parse(`${day}T09:00:00.000Z`);
  const nearby = inUtc - offsetOf(inUtc, timeZone);
  // The clocks may change between `inUtc` and `nearby`, so the offset is calculated again.
  return new Date(inUtc - offsetOf(nearby, timeZone)).toISOString();
}

export function addDays(day: string, count: number): string {
  return new Date(Date.parse(day) + count * DAY_MS).toISOString().slice(0, 10);
}

/**
 * Returns the same day of a later month, or its last day if the month is too short: 31 March plus 1 gives 30
 * April.
 */
export function addMonths(day: string, count: number): string {
  const [year = 0, month = 0, date = 0] = day.split('-').map(Number);
  const lastOfMonth = new Date(Date.UTC(year, month + count, 0));
  lastOfMonth.setUTCDate(Math.min(date, lastOfMonth.getUTCDate()));
  return lastOfMonth.toISOString().slice(0, 10);
}

const AMERICAN_TIME_ZONES = new Set(new Intl.Locale('en-US').getTimeZones());

/**
 * Returns the first day of the week that contains `day`: a Sunday in time zones of the United States, a
 * Monday elsewhere.
 */
export function weekStart(day: string, timeZone: string): string {
  const firstWeekday = AMERICAN_TIME_ZONES.has(timeZone) ? 0 : 1;
  return addDays(day, -((new Date(day).getUTCDay() - firstWeekday + 7) % 7));
}

export function isTimeZone(name: string): boolean {
  try {
    formatterFor(name, DATE);
    return true;
  } catch {
    return false;
  }
}

/** Returns the number of days from the first to the last, both included. */
export const countDays = (first: string, last: string): number =>
  (Date.parse(last) - Date.parse(first)) / DAY_MS + 1;

/** Returns all days from the first to the last, both included. */
export function daysBetween(first: string, last: string): string[] {
  const days: string[] = [];
  for (let day = first; day <= last; day = addDays(day, 1)) days.push(day);
  return days;
}
