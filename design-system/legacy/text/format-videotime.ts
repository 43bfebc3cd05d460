/** The length of a video, given in seconds: "1:05", and "62:05" beyond the hour. */
export function formatVideotime(duration: number) {
  const seconds = Math.floor(duration);
  return `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
}
