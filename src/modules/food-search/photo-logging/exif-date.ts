/** When a photo was taken, by the clock of that place: "2024:05:01 07:30:00". Nothing for what is no date. */
export function convertExifTimestampToDate(timestamp: string): Date | undefined {
  const date = new Date(timestamp.replace(/^(\d{4}):(\d{2}):(\d{2})[ T]/, '$1-$2-$3T'));
  return Number.isNaN(date.getTime()) ? undefined : date;
}
