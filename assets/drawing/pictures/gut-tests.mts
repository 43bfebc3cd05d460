/** The test of the gut: the kinds of stool. */
import { ball, ellipse, shape, stroke, type Picture } from '../parts/kit.mts';

const brown = ball('#C08A5B', '#8F5A33', '#6E4223');
const DARK = '#5C3519';

const piece = (x: number, y: number, rx: number, ry: number) =>
  ellipse(x, y, rx, ry, brown) +
  ellipse(x - rx * 0.3, y - ry * 0.4, rx * 0.35, ry * 0.2, '#FFFFFF', 'opacity="0.25"');

const sausage = 'M34 50C30 26 60 24 80 28S130 22 136 44S118 74 92 70S40 78 34 50z';

/** From hard to liquid, as doctors tell them apart. */
const stools = {
  1: [
    [46, 58, 15, 13],
    [78, 42, 16, 14],
    [84, 70, 13, 11],
    [114, 56, 15, 13],
    [58, 32, 11, 10],
  ]
    .map(([x, y, rx, ry]) => piece(x!, y!, rx!, ry!))
    .join(''),
  2: [
    [42, 50, 20, 18],
    [66, 42, 21, 19],
    [72, 60, 20, 17],
    [96, 48, 22, 20],
    [120, 54, 19, 17],
  ]
    .map(([x, y, rx, ry]) => piece(x!, y!, rx!, ry!))
    .join(''),
  3:
    shape(sausage, brown) +
    stroke('M56 34l6 12l-5 10M80 32l-4 14l7 8M106 30l5 12l-6 12M122 40l-4 10', DARK, 3),
  4:
    shape('M26 60C24 36 52 40 70 44S112 26 134 36S140 62 112 62S30 84 26 60z', brown) +
    stroke('M48 52q24 0 44 -6', '#FFFFFF', 5, 'opacity="0.25"'),
  5:
    shape('M30 48q4 -18 24 -14t14 22t-24 14t-14 -22z', brown) +
    shape('M76 36q12 -14 28 -4t4 22t-26 4t-6 -22z', brown) +
    shape('M92 72q12 -12 28 -4t0 16t-24 2t-4 -14z', brown),
  6:
    shape(
      'M28 62q-6 -12 8 -14q-2 -14 14 -12q6 -14 22 -6q12 -12 24 0q18 -4 16 12q16 2 12 14q10 10 -6 16q-10 10 -24 2q-14 10 -28 2q-14 6 -22 -4q-14 2 -16 -10z',
      brown,
    ) + stroke('M56 52q8 -6 14 0M88 46q8 -4 12 4M76 66q8 -4 14 2', DARK, 3, 'opacity="0.6"'),
  7:
    ellipse(80, 60, 62, 20, '#A87246') +
    ellipse(74, 56, 44, 11, '#C08A5B') +
    ellipse(134, 32, 7, 6, '#A87246') +
    ellipse(30, 34, 5, 4, '#A87246'),
};

export const gutTestPictures: Record<string, Picture> = Object.fromEntries(
  Object.entries(stools).map(([type, body]) => [
    `images/tasks/task/reflect-on-biology/type-${type}.svg`,
    { width: 160, height: 100, body },
  ]),
);
