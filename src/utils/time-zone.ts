/** The phone's IANA time zone, as meals and events are sent with. */
export const getTimeZone = (): string => Intl.DateTimeFormat().resolvedOptions().timeZone || 'UTC';
