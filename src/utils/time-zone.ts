/** Returns the phone's IANA time zone, which is sent with meals and events. */
export const getTimeZone = (): string =>
  // `Intl.DateTimeFormat` is slow to create, and would delay the first screen.
  globalThis.Temporal?.Now.timeZoneId() ?? (Intl.DateTimeFormat().resolvedOptions().timeZone || 'UTC');

/**
 * Returns a date whose local day and time are those that clocks in `timeZone` showed at `moment`. If the
 * phone doesn't know the time zone, returns `moment` itself.
 */
export function getClockTimeIn(timeZone: string, moment: Date | string): Date {
  const date = new Date(moment);
  try {
    // Swedish dates are written like ISO texts, but with a space before the time.
    return new Date(date.toLocaleString('sv-SE', { timeZone }).replace(' ', 'T'));
  } catch {
    return date;
  }
}
