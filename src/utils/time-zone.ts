/** The phone's IANA time zone, as meals and events are sent with. */
export const getTimeZone = (): string =>
  // A date format is slow to make: it would hold up the app's first screen.
  globalThis.Temporal?.Now.timeZoneId() ?? (Intl.DateTimeFormat().resolvedOptions().timeZone || 'UTC');
