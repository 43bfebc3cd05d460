import { wholeDrawing } from '../artboard';
import type { Clip, Moves, Part } from '../drawing';
import { line, oval } from '../shapes';
import { bean } from './bean';

const circle = (name: string, color: string): Part => ({
  name,
  pivot: [50, 50],
  hidden: true,
  shapes: [line(color, 1.4, oval(50, 50, 15))],
});

const spread = (at: number): Moves => ({
  size: [
    [0, 0, [0.8, 0.8]],
    [at, at + 520, [2.6, 2.6], 'out'],
  ],
  show: [
    [0, 0, 0],
    [at, at + 40, 0.9],
    [at + 160, at + 520, 0],
  ],
});

function pulse(circles: string[]): Clip {
  return {
    lasts: 900,
    still: 0,
    parts: {
      bean: {
        size: [
          [0, 90, [1.3, 0.8]],
          [90, 230, [0.88, 1.24], 'out'],
          [230, 380, [1.08, 0.94]],
          [380, 540, [1, 1]],
        ],
        move: [
          [90, 230, [0, -9], 'rise'],
          [230, 380, [0, 0], 'fall'],
        ],
      },
      ...Object.fromEntries(circles.map((name, index) => [name, spread(60 + 130 * index)])),
    },
  };
}

/** The bean next to the number of beans. When beans are added, it hops and sends out circles. */
export const beanCounter = wholeDrawing({
  size: [100, 100],
  figure: {
    parts: [
      circle('first', '#FFD100'),
      circle('second', '#FFB463'),
      circle('third', '#C0D904'),
      { name: 'bean', pivot: [50, 59], shapes: bean(50, 50, 24) },
    ],
  },
  inputs: { twoCircles: 'twoCircles', threeCircles: 'threeCircles' },
  clips: { twoCircles: pulse(['first', 'second']), threeCircles: pulse(['first', 'second', 'third']) },
});
