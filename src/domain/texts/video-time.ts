/**
 * Formats a duration in seconds: 65 gives "1:05", or "01:05" if it is padded. Hours are shown as minutes:
 * 3725 gives "62:05".
 */
export function formatVideotime(seconds: number, padMinutes = false): string {
  const whole = Math.floor(seconds);
  const minutes = String(Math.floor(whole / 60)).padStart(padMinutes ? 2 : 1, '0');
  return `${minutes}:${String(whole % 60).padStart(2, '0')}`;
}
