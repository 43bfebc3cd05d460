import { BAND_COLORS } from '~/shared/scores/score-range';

import { wholeDrawing } from '../artboard';
import { line } from '../shapes';
import { drawPiece, flights, scatter, type Piece } from './confetti';

// A set of pieces for each range of scores, mainly in the colour of the range. They start at the edge of the
// pill that shows the score.
const sets = BAND_COLORS.map((color, range) =>
  Array.from({ length: 6 + range * 4 }, (_, index): Piece => {
    const angle = (index / (6 + range * 4)) * 2 * Math.PI + 0.2;
    const distance = 16 + 12 * scatter(index);
    const [x, y] = [Math.cos(angle), Math.sin(angle)];
    return {
      name: `${range}-${index}`,
      start: [65 + 30 * x, 50 + 16 * y],
      reach: [distance * 1.1 * x, distance * y - 5],
      at: 15 * (index % 4),
      lasts: 700,
      color: index % 3 ? color : '#FFD100',
    };
  }),
);

const PILL = 'M49 32L81 32C105 32 105 68 81 68L49 68C25 68 25 32 49 32Z';

/** A burst of confetti around the pill with the meal's score. Better scores get more pieces. */
export const mealScoreFeedback = wholeDrawing({
  size: [130, 100],
  figure: {
    parts: [
      ...BAND_COLORS.map((color, range) => ({
        name: `ring${range}`,
        pivot: [65, 50] as const,
        hidden: true,
        shapes: [line(color, 3, PILL)],
      })),
      ...sets.flatMap((pieces) => pieces.map(drawPiece)),
    ],
  },
  inputs: { mealScoreRange: undefined, playAnimation: 'burst' },
  clips: {
    burst: ({ mealScoreRange = 0 }) => ({
      lasts: 800,
      still: 240,
      events: { 0: mealScoreRange > 1 ? 'hapticMedium' : 'hapticLight', 800: 'hasFinished' },
      parts: {
        ...flights(sets[mealScoreRange] ?? []),
        [`ring${mealScoreRange}`]: {
          size: [
            [0, 0, [0.9, 0.9]],
            [0, 450, [1.35, 1.5], 'out'],
          ],
          show: [
            [0, 0, 0.8],
            [100, 450, 0],
          ],
        },
      },
    }),
  },
});
