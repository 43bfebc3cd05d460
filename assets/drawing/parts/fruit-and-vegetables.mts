/** Whole fruit and vegetables, drawn in a square of 512 × 512. */
import { flatLeaf, scattered } from './ingredients.mts';
import { at, ball, box, disc, down, ellipse, shape, slant, stroke } from './kit.mts';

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

const radish = (x: number, y: number, turn: number) =>
  at(
    { x, y, turn, scale: 1.2 },
    stroke('M0 -50C-4 -84 -12 -104 -26 -118M0 -50C4 -84 12 -104 26 -118', '#8DBB57', 9) +
      at({ x: -30, y: -126, turn: -22, scale: 1.5 }, flatLeaf) +
      at({ x: 30, y: -126, turn: 22, scale: 1.5 }, flatLeaf) +
      shape(
        'M0 -54C40 -58 62 -30 58 2C54 36 22 50 6 62Q4 78 -4 92Q-6 76 -8 62C-24 50 -54 36 -58 2C-62 -30 -40 -58 0 -54z',
        down('#F2556B', [0.52, '#D21F50'], [0.7, '#F9BECB'], '#FFFFFF'),
      ) +
      stroke('M-38 -2q2 -24 22 -34', '#FFFFFF', 9, 'opacity="0.5"'),
  );

export const radishes = radish(164, 282, -12) + radish(348, 282, 12) + radish(256, 306, 0);

const figShape =
  'M-6 -128Q8 -136 14 -124C16 -92 38 -66 66 -34C104 12 92 92 0 96C-92 92 -104 12 -66 -34C-38 -66 -12 -92 -6 -128z';
const wholeFig =
  shape(figShape, ball('#A97AC0', '#5E3278', '#2E1642')) +
  stroke(
    'M4 -104C-6 -50 -54 -20 -52 40M8 -104C18 -50 58 -20 54 40M6 -100V66',
    '#C9A3DA',
    4,
    'opacity="0.4"',
  ) +
  stroke('M4 -124V-108', '#8DBB57', 15);

const halfFig =
  shape(figShape, slant('#7E4C98', '#3B1D52')) +
  shape(
    'M4 -104C12 -74 32 -50 56 -24C86 14 74 80 0 84C-74 80 -86 14 -56 -24C-32 -50 -4 -74 4 -104z',
    '#FFF3DC',
  ) +
  shape(
    'M2 -58C14 -34 32 -22 44 -4C64 28 46 66 0 68C-46 66 -64 28 -44 -4C-32 -22 -10 -34 2 -58z',
    ball('#FF9C8A', '#D23A4E', '#A8203C'),
  ) +
  scattered(['sesame'], 44, { y: 18, rx: 40, ry: 44, size: 1.1 });

export const figs =
  at({ x: 196, y: 282, turn: -10, scale: 1.15 }, wholeFig) +
  at({ x: 334, y: 300, turn: 12, scale: 1.05 }, halfFig);

export const pumpkin =
  [
    [-104, 62],
    [104, 62],
    [-58, 70],
    [58, 70],
    [0, 66],
  ]
    .map(([x, width]) => ellipse(256 + x!, 272, width!, 118, ball('#FFC05C', '#F28A1D', '#C95A0C')))
    .join('') +
  stroke('M192 196C180 240 180 300 192 344', '#FFFFFF', 9, 'opacity="0.35"') +
  shape(
    'M232 172C240 140 232 116 214 100L246 84C268 104 274 140 284 172Q258 186 232 172z',
    slant('#8DBB57', '#3F6B2A'),
  );

const squashShape =
  'M0 -170C40 -170 58 -142 54 -104C50 -58 60 -32 82 0C116 52 92 132 0 134C-92 132 -116 52 -82 0C-60 -32 -50 -58 -54 -104C-58 -142 -40 -170 0 -170z';
export const butternutSquash =
  at(
    { x: 200, y: 264, turn: -12 },
    box(-13, -196, 26, 40, 8, slant('#B59A5A', '#7A6432')) +
      shape(squashShape, ball('#FFE3B0', '#EDB970', '#C98A42')) +
      stroke('M-32 -130C-34 -60 -40 -30 -60 10', '#FFFFFF', 10, 'opacity="0.4"'),
  ) +
  at(
    { x: 328, y: 276, turn: 14, scale: 0.94 },
    shape(squashShape, '#D99A55') +
      at({ y: -1, scale: 0.92 }, shape(squashShape, slant('#FFBE5C', '#F2912B'))) +
      ellipse(0, 62, 46, 48, ball('#E87A1A', '#C95A0C')) +
      scattered(['cashew'], 9, { y: 62, rx: 26, ry: 28, size: 0.8 }),
  );
