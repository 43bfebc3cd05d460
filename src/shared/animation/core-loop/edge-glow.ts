import { wholeDrawing } from '../artboard';
import type { Gradient, Point, Shape } from '../drawing';
import { fill } from '../shapes';

const GOLD = '#FFD100';
const [WIDTH, HEIGHT] = [375, 812];
const [ACROSS, DOWN] = [70, 110];

const fade = (from: Point, to: Point): Gradient => ({
  from,
  to,
  stops: [
    [0, GOLD, 0.85],
    [0.35, GOLD, 0.35],
    [1, GOLD, 0],
  ],
});
const box = (x: number, y: number, width: number, height: number) =>
  `M${x} ${y}L${x + width} ${y}L${x + width} ${y + height}L${x} ${y + height}Z`;

const edges: Shape[] = [
  fill(fade([0, 0], [1, 0]), box(0, 0, ACROSS, HEIGHT)),
  fill(fade([1, 0], [0, 0]), box(WIDTH - ACROSS, 0, ACROSS, HEIGHT)),
  fill(fade([0, 0], [0, 1]), box(0, 0, WIDTH, DOWN)),
  fill(fade([0, 1], [0, 0]), box(0, HEIGHT - DOWN, WIDTH, DOWN)),
];

/** Golden light along the edges of the screen. */
export const edgeGlow = {
  ...wholeDrawing({
    size: [WIDTH, HEIGHT],
    figure: { parts: [{ name: 'light', pivot: [WIDTH / 2, HEIGHT / 2], hidden: true, shapes: edges }] },
    inputs: { playEdgeGlow: 'glow' },
    clips: {
      glow: {
        lasts: 1400,
        still: 300,
        events: { 260: 'hapticMedium', 1400: 'hasFinished' },
        parts: {
          light: {
            size: [
              [0, 0, [1.15, 1.1]],
              [0, 300, [1, 1], 'out'],
              [700, 1400, [1.15, 1.1]],
            ],
            show: [
              [0, 0, 0],
              [0, 260, 1, 'out'],
              [300, 520, 0.65],
              [520, 740, 0.95],
              [740, 1400, 0],
            ],
          },
        },
      },
    },
  }),
  stretches: true,
};
