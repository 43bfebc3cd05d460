import type { Gradient, Shape } from './drawing';

export const fill = (color: string | Gradient, d: string, opacity?: number): Shape => ({
  d,
  fill: color,
  opacity,
});

export const line = (color: string, strokeWidth: number, d: string): Shape => ({
  d,
  stroke: color,
  strokeWidth,
});

export function oval(x: number, y: number, rx: number, ry = rx) {
  const [left, right, bulge] = [x - rx, x + rx, (4 / 3) * ry];
  return `M${left} ${y}C${left} ${y - bulge} ${right} ${y - bulge} ${right} ${y}C${right} ${y + bulge} ${left} ${y + bulge} ${left} ${y}Z`;
}
