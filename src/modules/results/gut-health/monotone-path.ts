export interface Point {
  x: number;
  y: number;
}

/**
 * Returns the SVG path of a smooth curve through the points, which must be in order from left to right.
 * Between two points, the curve never goes above or below both of them.
 */
export function monotonePath(points: readonly Point[]): string {
  const [first, ...others] = points;
  if (!first) return '';
  const slopes = others.map((point, index) => slopeBetween(points[index]!, point));
  const tangents = points.map((point, index) => {
    const before = slopes[index - 1];
    const after = slopes[index];
    if (before === undefined || after === undefined) return before ?? after ?? 0;
    if (before * after <= 0) return 0;
    return Math.sign(before) * Math.min(Math.abs(before), Math.abs(after));
  });
  const curves = others.map((point, index) => {
    const from = points[index]!;
    const third = (point.x - from.x) / 3;
    const start = `${from.x + third},${from.y + third * tangents[index]!}`;
    const end = `${point.x - third},${point.y - third * tangents[index + 1]!}`;
    return `C${start} ${end} ${point.x},${point.y}`;
  });
  return `M${first.x},${first.y}${curves.join('')}`;
}

const slopeBetween = (from: Point, to: Point) => (to.y - from.y) / (to.x - from.x);
