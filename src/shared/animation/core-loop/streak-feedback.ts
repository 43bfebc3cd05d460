import { wholeDrawing } from '../artboard';
import { fill, oval } from '../shapes';
import { drawPiece, flights, scatter, type Piece } from './confetti';

const PEAK_MS = 420;

// The pieces start at the lower edge of the reward card, which is a little above that of the drawing.
const pieces = Array.from({ length: 30 }, (_, index): Piece => {
  const x = 24 + ((index * 11) % 30) * 10.8;
  return {
    name: `piece${index}`,
    start: [x, 94],
    reach: [(x - 180) * 0.22 + 30 * (scatter(index) - 0.5), -36 - 66 * scatter(index + 40)],
    at: Math.round(60 + 240 * scatter(index + 80)),
    lasts: 700,
  };
});

/** Confetti along the lower edge of a reward card. Better ratings get more pieces. */
export const streakFeedback = wholeDrawing({
  size: [360, 120],
  figure: {
    parts: [
      {
        name: 'glow',
        pivot: [180, 96],
        hidden: true,
        shapes: [
          fill(
            {
              from: [0.5, 0.5],
              radius: 0.5,
              stops: [
                [0, '#FFD100', 0.55],
                [1, '#FFD100', 0],
              ],
            },
            oval(180, 96, 190, 34),
          ),
        ],
      },
      ...pieces.map(drawPiece),
    ],
  },
  inputs: { rewardRating: 'celebrate' },
  clips: {
    celebrate({ rewardRating = 0 }) {
      const haptic = rewardRating > 4 ? 'hapticHeavy' : rewardRating > 3 ? 'hapticMedium' : 'hapticLight';
      return {
        lasts: 1000,
        still: PEAK_MS,
        events: { [PEAK_MS - 1]: haptic, [PEAK_MS]: 'hasReachedPeak', 1000: 'hasFinished' },
        parts: {
          ...flights(pieces.slice(0, Math.max(6, (rewardRating - 2) * 10))),
          glow: {
            show: [
              [0, 0, 0],
              [0, PEAK_MS, 1],
              [PEAK_MS, 1000, 0],
            ],
            size: [
              [0, 0, [0.3, 0.4]],
              [0, PEAK_MS, [1, 1], 'out'],
            ],
          },
        },
      };
    },
  },
});
