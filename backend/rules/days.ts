// A day is a local date, yyyy-MM-dd. Texts of this form compare as the days do.

const HOUR_MS = 3600 * 1000;
const DAY_MS = 24 * HOUR_MS;

// As yyyy-MM-dd, and as HH:mm.
const DATE = { locale: 'en-CA', dateStyle: 'short' } as const;
const CLOCK = { locale: 'en-GB', timeStyle: 'short' } as const;

// Making a formatter takes a hundred times as long as using it.
const formatters = new Map<string, Intl.DateTimeFormat>();
/** More than there are time zones. Each can be written in thousands of ways, with capitals here and there. */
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

/** The day that a moment falls on where the member is. */
export const dayOf = (moment: Date | string, timeZone: string): string =>
  formatterFor(timeZone, DATE).format(new Date(moment));

/** The day that begins at a moment, which the member's phone named; a day stays as it is. */
export const dayBegunAt = (start: string, timeZone: string): string =>
  start.length === 'yyyy-MM-dd'.length
    ? start
    : // At noon it is the same day, even where the phone has moved by some hours since its time zone was last heard.
      dayOf(new Date(Date.parse(start) + DAY_MS / 2), timeZone);

export function hourOf(moment: Date | string, timeZone: string): number {
  const [hours = 0, minutes = 0] = formatterFor(timeZone, CLOCK)
    .format(new Date(moment))
    .split(':')
    .map(Number);
  return hours + minutes / 60;
}

/** By how much the clocks there are ahead of UTC, in milliseconds; less than 0 where they are behind. */
export function offsetOf(moment: number, timeZone: string): number {
  const minute = moment - (moment % 60_000);
  const clockShows =
    Date.parse(dayOf(new Date(minute), timeZone)) + hourOf(new Date(minute), timeZone) * HOUR_MS;
  return Math.round(clockShows - minute);
}

/** Nine o’clock on that day, where the member is. */
export function morningOf(day: string, timeZone: string): string {
  const inUtc = Date.parse(`${day}T09:00:00.000Z`);
  const nearby = inUtc - offsetOf(inUtc, timeZone);
  // The clocks may change between the two.
  return new Date(inUtc - offsetOf(nearby, timeZone)).toISOString();
}

export function addDays(day: string, count: number): string {
  return new Date(Date.parse(day) + count * DAY_MS).toISOString().slice(0, 10);
}

/** The same day of a later month, or the last one of a month that is too short. */
export function addMonths(day: string, count: number): string {
  const [year = 0, month = 0, date = 0] = day.split('-').map(Number);
  const lastOfMonth = new Date(Date.UTC(year, month + count, 0));
  lastOfMonth.setUTCDate(Math.min(date, lastOfMonth.getUTCDate()));
  return lastOfMonth.toISOString().slice(0, 10);
}

const AMERICAN_TIME_ZONES = new Set(new Intl.Locale('en-US').getTimeZones());

/** The first day of the day's week: a Sunday in the United States, a Monday elsewhere. */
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

/** How many days there are from the first to the last, both included. */
export const countDays = (first: string, last: string): number =>
  (Date.parse(last) - Date.parse(first)) / DAY_MS + 1;

/** All days from the first to the last. */
export function daysBetween(first: string, last: string): string[] {
  const days: string[] = [];
  for (let day = first; day <= last; day = addDays(day, 1)) days.push(day);
  return days;
}
