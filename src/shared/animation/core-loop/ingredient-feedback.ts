import { wholeDrawing } from '../artboard';
import { line } from '../shapes';
import { drawPiece, flights, type Piece } from './confetti';

// The pieces start at the edge of the food's tile, which is in the middle of the drawing.
const pieces: Piece[] = Array.from({ length: 10 }, (_, index) => {
  const angle = (index / 10) * 2 * Math.PI + 0.3;
  const [x, y] = [Math.cos(angle), Math.sin(angle)];
  return {
    name: `piece${index}`,
    start: [50 + 40 * x, 50 + 40 * y],
    reach: [17 * x, 17 * y - 4],
    at: 20 * (index % 3),
    lasts: 560,
    color: ['#FFD100', '#C0D904', '#FFB463'][index % 3],
  };
});

const TILE = 'M28 14L72 14Q86 14 86 28L86 72Q86 86 72 86L28 86Q14 86 14 72L14 28Q14 14 28 14Z';

/** A small burst of confetti around the tile of a food. */
export const ingredientFeedback = wholeDrawing({
  size: [100, 100],
  figure: {
    parts: [
      { name: 'ring', pivot: [50, 50], hidden: true, shapes: [line('#FFD100', 3, TILE)] },
      ...pieces.map(drawPiece),
    ],
  },
  inputs: { rewardRating: 'pop' },
  clips: {
    pop: {
      lasts: 650,
      still: 200,
      events: { 650: 'hasFinished' },
      parts: {
        ...flights(pieces),
        ring: {
          size: [
            [0, 0, [0.96, 0.96]],
            [0, 420, [1.28, 1.28], 'out'],
          ],
          show: [
            [0, 0, 0],
            [0, 60, 0.9],
            [120, 420, 0],
          ],
        },
      },
    },
  },
});
