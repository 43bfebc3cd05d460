/** Whole fruit and vegetables, drawn in a square of 512 × 512. */
import { at, ball, disc, shape, slant, stroke } from './kit.mts';

const celeryLeaf =
  [
    [-14, 8, 13],
    [14, 8, 13],
    [-9, -9, 12],
    [9, -9, 12],
    [0, -20, 10],
    [0, 2, 14],
  ]
    .map(([x, y, radius]) => disc(x!, y!, radius!, ball('#8FCB5A', '#3F8A34')))
    .join('') + stroke('M0 18V-16M0 8l-12 -6M0 8l12 -6', '#D6EC9C', 2.5, 'opacity="0.6"');

const celeryStick = (x: number, y: number, turn: number) =>
  at(
    { x, y, turn },
    stroke('M0 -70C-4 -96 -22 -112 -40 -122M0 -70V-138M0 -70C4 -96 22 -112 40 -122', '#8DBB57', 11) +
      [
        [-46, -130, -50],
        [46, -130, 50],
        [0, -156, 0],
      ]
        .map(([leafX, y, lean]) => at({ x: leafX, y, turn: lean, scale: 1.15 }, celeryLeaf))
        .join('') +
      shape('M-17 -84Q0 -96 17 -84L30 140Q0 160 -30 140z', slant('#DDF0A6', '#93BF55')) +
      stroke('M-8 -74L-14 138M0 -76V142M8 -74L14 138', '#7FA93F', 3.5, 'opacity="0.6"') +
      stroke('M-15 -60L-25 120', '#FFFFFF', 5, 'opacity="0.55"'),
  );

export const celery = celeryStick(186, 250, -12) + celeryStick(326, 250, 12) + celeryStick(256, 258, 0);
