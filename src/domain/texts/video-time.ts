/** The length of a film, given in seconds: "1:05", "01:05" padded, and "62:05" beyond the hour. */
export function formatVideotime(seconds: number, padMinutes = false): string {
  const whole = Math.floor(seconds);
  const minutes = String(Math.floor(whole / 60)).padStart(padMinutes ? 2 : 1, '0');
  return `${minutes}:${String(whole % 60).padStart(2, '0')}`;
}
