import type { Gradient, Shape } from '../drawing';
import { fill, line } from '../shapes';

const skin: Gradient = {
  from: [0.36, 0.28],
  radius: 0.78,
  stops: [
    [0, '#E9A66A'],
    [0.5, '#B5652F'],
    [1, '#7E3C16'],
  ],
};

const OUTLINE = 'M-44 2C-50 -28 -22 -42 4 -34C26 -28 52 -22 50 6C48 36 20 44 -8 38C-32 36 -42 22 -44 2Z';
const CREASE = 'M-8 -30C-24 -10 12 4 -4 34';

/** A bean as wide as that, with its middle there. */
export function bean(x: number, y: number, width: number): Shape[] {
  const scale = width / 96;
  const place = (path: string) =>
    path.replace(/(-?\d+) (-?\d+)/g, (_, dx, dy) => `${x + dx * scale} ${y + dy * scale}`);
  return [fill(skin, place(OUTLINE)), { ...line('#6A2F10', 5 * scale, place(CREASE)), opacity: 0.55 }];
}
