/** Returns the phone's IANA time zone, which is sent with meals and events. */
export const getTimeZone = (): string =>
  // `Intl.DateTimeFormat` is slow to create, and would delay the first screen.
  globalThis.Temporal?.Now.timeZoneId() ?? (Intl.DateTimeFormat().resolvedOptions().timeZone || 'UTC');

/**
 * Returns a date that has, on this phone, the day and time that clocks in `timeZone` showed at that moment. Older phones
 * don't know every time zone: for those it returns the moment itself.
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
