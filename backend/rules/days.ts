// A day is a local date, yyyy-MM-dd. Texts of this form compare as the days do.

const DAY_MS = 24 * 3600 * 1000;

// Making a formatter takes a hundred times as long as using it.
const formatters = new Map<string, Intl.DateTimeFormat>();

function formatterFor(timeZone: string): Intl.DateTimeFormat {
  let formatter = formatters.get(timeZone);
  if (!formatter) {
    formatter = new Intl.DateTimeFormat('en-CA', { timeZone, dateStyle: 'short' });
    formatters.set(timeZone, formatter);
  }
  return formatter;
}

/** The day that a moment falls on where the member is. */
export const dayOf = (moment: Date | string, timeZone: string): string =>
  formatterFor(timeZone).format(new Date(moment));

export function hourOf(moment: Date | string, timeZone: string): number {
  const clock = new Date(moment).toLocaleTimeString('en-GB', {
    timeZone,
    hour: '2-digit',
    minute: '2-digit',
  });
  return Number(clock.slice(0, 2)) + Number(clock.slice(3)) / 60;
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
    formatterFor(name);
    return true;
  } catch {
    return false;
  }
}

/** All days from the first to the last. */
export function daysBetween(first: string, last: string): string[] {
  const days: string[] = [];
  for (let day = first; day <= last; day = addDays(day, 1)) days.push(day);
  return days;
}
