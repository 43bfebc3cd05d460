/** Small helpers for writing SVG by hand: a drawing is its markup as text. */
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
  /** How wide the file becomes: as wide as the drawing unless said otherwise. Phones show three pixels to a point. */
  pixels?: number;
  /** Keeps every shade, where a PNG is else reduced to 256 colours, and a photo's format draws blocks. */
  isExact?: boolean;
  /** What a GIF shows one after the other, in place of `body`. */
  frames?: string[];
};

/** The markup of a picture, with those gradients that it uses. */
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
  // Named for what it is, so that a picture's file changes only when the picture does.
  const id = `g${createHash('md5').update(content).digest('hex').slice(0, 8)}`;
  gradients.set(id, `<${tag} id="${id}" ${content}`);
  return `url(#${id})`;
}

/** Paints that run through colours, evenly or at given offsets: from top to bottom, … */
export const down = (...stops: Stop[]) => gradient('linearGradient', stops, 'x1="0" y1="0" x2="0" y2="1"');
/** … from the upper left to the lower right, … */
export const slant = (...stops: Stop[]) => gradient('linearGradient', stops, 'x1="0" y1="0" x2="1" y2="1"');
/** … and as light from the upper left falls on something round. */
export const ball = (...stops: Stop[]) => gradient('radialGradient', stops, 'cx="0.36" cy="0.28" r="0.78"');
/** From the middle outwards. */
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

/** A drawing as far as it lies within the outline. No other one of the picture may have that name. */
export const within = (outline: string, name: string, body: string) =>
  `<clipPath id="${name}">${outline}</clipPath><g clip-path="url(#${name})">${body}</g>`;

/** A drawing of the emoji folder around (0, 0), in a square of that side. */
export function emoji(name: string, side: number, place: Place = {}) {
  const file = readFileSync(new URL(`../emoji/${name}.svg`, import.meta.url), 'utf8');
  const body = file.replace(/^<svg[^>]*>|<\/svg>\s*$/g, '');
  return at(place, at({ x: -side / 2, y: -side / 2, scale: side / 32 }, body));
}

/** A drawing with all its colours moved around the colour wheel, by that many degrees. */
export const hued = (degrees: number, body: string) =>
  `<filter id="hue${degrees}"><feColorMatrix type="hueRotate" values="${degrees}"/></filter><g filter="url(#hue${degrees})">${body}</g>`;

/** The same sequence on every run, so that a rebuild changes nothing. */
export function randomFrom(seed: number) {
  let state = seed;
  return (from = 0, to = 1) => {
    state = (state * 16807) % 2147483647;
    return from + (state / 2147483647) * (to - from);
  };
}
