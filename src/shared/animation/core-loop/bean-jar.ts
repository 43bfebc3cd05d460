import { wholeDrawing } from '../artboard';
import type { Clip, Moves, Part, Point } from '../drawing';
import { fill, line, oval } from '../shapes';
import { bean } from './bean';
import { scatter } from './confetti';

const MOST_BEANS = 28;
const BEANS_BY_RATING = [4, 7, 12, 17, 22, MOST_BEANS];
const FLOOR = 652;

/** Position of each bean in the full jar: rows of five and four in turn, from the bottom up. */
const places = Array.from({ length: MOST_BEANS }, (_, index): Point => {
  const pairOfRows = Math.floor(index / 9);
  const isLong = index % 9 < 5;
  const inRow = isLong ? index % 9 : (index % 9) - 5;
  const x = (isLong ? 118 : 136) + inRow * 36 + 5 * (scatter(index) - 0.5);
  return [x, FLOOR - 18 - (pairOfRows * 2 + (isLong ? 0 : 1)) * 26];
});

function drop(index: number, at: number): Moves {
  const lean = 70 * (scatter(index * 5) - 0.5);
  return {
    show: [
      [0, 0, 0],
      [at, at + 30, 1],
    ],
    move: [
      [0, 0, [0, -520]],
      [at, at + 430, [0, 0], 'fall'],
      [at + 430, at + 510, [0, -9], 'rise'],
      [at + 510, at + 590, [0, 0], 'fall'],
    ],
    turn: [
      [0, 0, lean - 120],
      [at, at + 430, lean + 8, 'linear'],
      [at + 430, at + 590, lean],
    ],
  };
}

/**
 * Fills the jar with `beans` beans, or as many as fit. If `beans` is missing, the rating in `currencyAmount`
 * decides how many.
 */
function pour({ currencyAmount = 1, beans: earned = 0 }): Clip {
  const rating = Math.max(0, Math.min(BEANS_BY_RATING.length - 1, Math.round(currencyAmount)));
  const beans = earned > 0 ? Math.min(earned, MOST_BEANS) : (BEANS_BY_RATING[rating] ?? 0);
  const every = Math.round(1500 / beans);
  const landing = (index: number) => 250 + index * every + 430;
  const last = landing(beans - 1);
  const closed = last + 620;
  const pulses = Array.from({ length: beans }, (_, index) => [
    landing(index),
    index % 4 ? 'hapticLight' : 'hapticMedium',
  ]);
  return {
    lasts: closed + 400,
    still: closed + 400,
    events: { ...Object.fromEntries(pulses), [closed]: 'hapticHeavy' },
    parts: {
      ...Object.fromEntries(
        Array.from({ length: beans }, (_, index) => [`bean${index}`, drop(index, landing(index) - 430)]),
      ),
      // The lid hops off, leans against the jar, and closes it at the end.
      lid: {
        move: [
          [0, 170, [70, -60], 'rise'],
          [170, 460, [142, 156], 'fall'],
          [last + 180, last + 450, [40, -70], 'out'],
          [last + 480, closed, [0, 0], 'fall'],
        ],
        turn: [
          [0, 460, 78],
          [last + 180, last + 450, -6],
          [last + 480, closed, 0],
        ],
      },
      jar: {
        size: [
          [closed, closed + 70, [1.05, 0.94], 'out'],
          [closed + 70, closed + 210, [0.98, 1.03]],
          [closed + 210, closed + 380, [1, 1]],
        ],
      },
    },
  };
}

const GLASS =
  'M104 424C88 440 84 456 84 480L84 632C84 654 96 664 116 664L259 664C279 664 291 654 291 632L291 480C291 456 287 440 271 424Z';

const beans = places.map(([x, y], index): Part => ({
  name: `bean${index}`,
  pivot: [x, y],
  hidden: true,
  shapes: bean(x, y, 40),
}));

/** A jar that fills with the beans for a meal. Better rewards fill it more. */
export const beanJar = wholeDrawing({
  size: [375, 812],
  figure: {
    parts: [
      { shapes: [fill('#8A5A12', oval(187.5, 668, 118, 11), 0.14)] },
      {
        name: 'jar',
        pivot: [187.5, 664],
        parts: [
          { shapes: [fill('#FFFFFF', GLASS, 0.55)] },
          ...beans,
          {
            shapes: [
              { ...fill('#CFE6E0', GLASS, 0.12) },
              { ...line('#B9D9D0', 4, GLASS) },
              { ...line('#FFFFFF', 9, 'M102 486L102 600'), opacity: 0.75 },
              { ...line('#FFFFFF', 9, 'M102 622L102 626'), opacity: 0.75 },
            ],
          },
          {
            name: 'lid',
            pivot: [187.5, 414],
            shapes: [
              line('#58996D', 20, 'M108 414L267 414'),
              { ...line('#FFFFFF', 4, 'M112 410L200 410'), opacity: 0.35 },
            ],
          },
        ],
      },
    ],
  },
  inputs: { currencyAmount: 'pour' },
  clips: { pour },
});
