import type { Moves, Part, Point, Shape } from '../drawing';
import { fill, line, oval } from '../shapes';

const COLORS = ['#FFD100', '#58996D', '#FF8F5E', '#C0D904', '#A6A6E5', '#F8627A'];

/** A piece of confetti. `reach` is how far it flies from `start`. `at` and `lasts` are in milliseconds. */
export type Piece = { name: string; start: Point; reach: Point; at: number; lasts: number; color?: string };

const KINDS: ((color: string, [x, y]: Point) => Shape)[] = [
  (color, [x, y]) => fill(color, oval(x, y, 3)),
  (color, [x, y]) => line(color, 4.5, `M${x - 2} ${y}L${x + 2} ${y}`),
  (color, [x, y]) => fill(color, sparkle(x, y, 7)),
  (color, [x, y]) =>
    line(color, 2.5, `M${x - 5} ${y}Q${x - 2.5} ${y - 5} ${x} ${y}Q${x + 2.5} ${y + 5} ${x + 5} ${y}`),
];

export const sparkle = (x: number, y: number, r: number) =>
  `M${x} ${y - r}Q${x} ${y} ${x + r} ${y}Q${x} ${y} ${x} ${y + r}Q${x} ${y} ${x - r} ${y}Q${x} ${y} ${x} ${y - r}Z`;

export function drawPiece({ name, start, color }: Piece, index: number): Part {
  const draw = KINDS[index % KINDS.length];
  const own = color ?? COLORS[index % COLORS.length] ?? '';
  return { name, pivot: start, hidden: true, shapes: draw ? [draw(own, start)] : [] };
}

/** Returns the moves of a piece: it pops up, then falls and fades. */
export function fly({ reach: [x, y], at, lasts }: Piece, index: number): Moves {
  const [top, end] = [at + lasts * 0.55, at + lasts];
  return {
    move: [
      [0, 0, [0, 0]],
      [at, top, [x * 0.8, y], 'out'],
      [top, end, [x, y + 14], 'fall'],
    ],
    turn: [
      [0, 0, 0],
      [at, end, index % 2 ? 200 : -160, 'out'],
    ],
    size: [
      [0, 0, [0.2, 0.2]],
      [at, at + lasts * 0.25, [1, 1], 'spring'],
      [top, end, [0.5, 0.5]],
    ],
    show: [
      [0, 0, 0],
      [at, at + 40, 1],
      [top, end, 0],
    ],
  };
}

export const flights = (pieces: Piece[]): Record<string, Moves> =>
  Object.fromEntries(pieces.map((piece, index) => [piece.name, fly(piece, index)]));

/** Returns a number from 0 to 1 that looks random, but is always the same for the same `index`. */
export const scatter = (index: number) => Math.abs((Math.sin(index * 12.9898 + 4.1) * 43758.5453) % 1);
