/** Helpers that return SVG markup. All drawings are strings of it. */
import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';

import { colorPalette, DSColors } from '../../../design-system/blocks/tokens/colors.ts';

export { colorPalette, DSColors };
export const { decorative } = colorPalette;
export type Hue = keyof typeof decorative;

export type Picture = {
  width: number;
  height: number;
  body: string;
  /** Width of the file in pixels. Default: the width of the drawing. Phones have up to three pixels per point. */
  pixels?: number;
  /** If true, a PNG keeps all its colours instead of 256, and a WebP gets the highest quality. */
  isExact?: boolean;
  /** The frames of a GIF, which replace `body`. */
  frames?: string[];
};

/** Returns the markup of a picture, with the gradients that it uses. */
export function svg({ width, height, body }: Picture) {
  const used = [...gradients].flatMap(([id, markup]) => (body.includes(`(#${id})`) ? [markup] : [])).sort();
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}"><defs>${used.join('')}</defs>${body}</svg>`;
}

export type Place = {
  x?: number;
  y?: number;
  scale?: number;
  turn?: number;
  mirrored?: boolean;
  opacity?: number;
};

/** Moves, scales and turns a drawing around its own origin. */
export function at({ x = 0, y = 0, scale = 1, turn = 0, mirrored = false, opacity }: Place, body: string) {
  const flip = mirrored ? ' scale(-1 1)' : '';
  const alpha = opacity === undefined ? '' : ` opacity="${opacity}"`;
  return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})${flip}"${alpha}>${body}</g>`;
}

const gradients = new Map<string, string>();

type Stop = string | [offset: number, color: string];

function gradient(tag: 'linearGradient' | 'radialGradient', stops: Stop[], attributes: string) {
  const list = stops
    .map((stop, index): [number, string] =>
      typeof stop === 'string' ? [index / (stops.length - 1), stop] : stop,
    )
    .map(([offset, color]) => `<stop offset="${offset}" stop-color="${color}"/>`)
    .join('');
  const content = `${attributes}>${list}</${tag}>`;
  // The id is a hash of the content: the same gradient always gets the same id, so a rebuild doesn't change the
  // files.
  const id = `g${createHash('md5').update(content).digest('hex').slice(0, 8)}`;
  gradients.set(id, `<${tag} id="${id}" ${content}`);
  return `url(#${id})`;
}

/** Gradient from top to bottom. Colours without an offset are spread evenly. */
export const down = (...stops: Stop[]) => gradient('linearGradient', stops, 'x1="0" y1="0" x2="0" y2="1"');
/** Gradient from the upper left to the lower right. */
export const slant = (...stops: Stop[]) => gradient('linearGradient', stops, 'x1="0" y1="0" x2="1" y2="1"');
/** Gradient for round things, lit from the upper left. */
export const ball = (...stops: Stop[]) => gradient('radialGradient', stops, 'cx="0.36" cy="0.28" r="0.78"');
/** Gradient from the centre outwards. */
export const ring = (...stops: Stop[]) => gradient('radialGradient', stops, 'cx="0.5" cy="0.5" r="0.5"');

export const ellipse = (x: number, y: number, rx: number, ry: number, fill: string, more = '') =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${more}/>`;
export const disc = (x: number, y: number, r: number, fill: string, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${more}/>`;
export const box = (
  x: number,
  y: number,
  width: number,
  height: number,
  r: number,
  fill: string,
  more = '',
) => `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${r}" fill="${fill}" ${more}/>`;
export const shape = (path: string, fill: string, more = '') => `<path d="${path}" fill="${fill}" ${more}/>`;
export const stroke = (path: string, color: string, width: number, more = '') =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

/** Clips a drawing to an outline. `name` must be unique within the picture. */
export const within = (outline: string, name: string, body: string) =>
  `<clipPath id="${name}">${outline}</clipPath><g clip-path="url(#${name})">${body}</g>`;

/**
 * Draws an SVG of the `emoji` folder in a square around (0, 0). `side` is the length of its sides. Some have corrected
 * colours: the original broccoli is turquoise, for example.
 */
export function emoji(name: string, side: number, place: Place = {}) {
  const file = readFileSync(new URL(`../emoji/${name}.svg`, import.meta.url), 'utf8');
  const body = file.replace(/^<svg[^>]*>|<\/svg>\s*$/g, '');
  return at(place, at({ x: -side / 2, y: -side / 2, scale: side / 32 }, body));
}

/** Returns a random number generator that gives the same numbers on every run, so that a rebuild changes nothing. */
export function randomFrom(seed: number) {
  let state = seed;
  return (from = 0, to = 1) => {
    state = (state * 16807) % 2147483647;
    return from + (state / 2147483647) * (to - from);
  };
}
