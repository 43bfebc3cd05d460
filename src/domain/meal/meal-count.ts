/** Returns counts up to 5 as they are, and higher ones as a range: "6-10", "11-20", "21-30" … */
export function bucketizeMealCount(count: number): string {
  if (count <= 5) return String(count);
  const upper = Math.ceil(count / 10) * 10;
  return `${Math.max(upper - 9, 6)}-${upper}`;
}
