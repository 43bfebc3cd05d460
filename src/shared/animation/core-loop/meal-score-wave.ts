import { BAND_COLORS, getMealScoreRange } from '~/shared/scores/score-range';

import { wholeDrawing } from '../artboard';
import type { Gradient, Moves } from '../drawing';
import { fill } from '../shapes';

const [WIDTH, HEIGHT] = [335, 178];

/**
 * Returns the outline of water with a wavy surface. It is twice as wide as the picture, so that it can flow
 * past.
 */
function water(top: number) {
  const waves = Array.from({ length: 8 }, (_, index) => {
    const x = (index - 4) * 84;
    return `C${x + 28} ${top - 24} ${x + 56} ${top + 24} ${x + 84} ${top}`;
  });
  return `M-336 ${top}${waves.join('')}L336 ${2 * HEIGHT}L-336 ${2 * HEIGHT}Z`;
}

const clear = (color: string): Gradient => ({
  from: [0, 0],
  to: [0, 1],
  stops: [
    [0, color, 0.95],
    [0.45, color, 0.5],
    [1, color, 0.4],
  ],
});

const layers = BAND_COLORS.flatMap((color, range) => [
  { name: `back${range}`, hidden: true, shapes: [fill(clear(color), water(HEIGHT + 12), 0.55)] },
  { name: `front${range}`, hidden: true, shapes: [fill(clear(color), water(HEIGHT + 24), 0.85)] },
]);

/** A wave that rises over the meal's photo and runs off again. The score decides its height and colour. */
export const mealScoreWave = wholeDrawing({
  size: [WIDTH, HEIGHT],
  figure: { parts: layers },
  inputs: { scoreValue: 'rise' },
  clips: {
    rise({ scoreValue = 0 }) {
      const range = getMealScoreRange(scoreValue);
      const height = -(34 + (scoreValue / 100) * (HEIGHT - 30));
      const flow = (from: number, to: number): Moves => ({
        show: [[0, 0, 1]],
        move: [
          [0, 0, [from, 0]],
          [0, 800, [from + (to - from) / 2, height], 'out'],
          [950, 1700, [to, 30], 'soft'],
        ],
      });
      return {
        lasts: 1700,
        still: 800,
        events: { 700: 'hapticLight', 1700: 'hasFinished' },
        parts: { [`back${range}`]: flow(0, 160), [`front${range}`]: flow(300, 40) },
      };
    },
  },
});
