/** Small helpers for writing SVG by hand: a drawing is its markup as text. */
import { colorPalette, DSColors } from '../../design-system/legacy/tokens/colors.ts';

export { colorPalette, DSColors };

export type Picture = { width: number; height: number; body: string };

export const svg = ({ width, height, body }: Picture) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${body}</svg>`;

type Place = { x?: number; y?: number; scale?: number; turn?: number; mirrored?: boolean; opacity?: number };

/** Moves, scales and turns a drawing around its own origin. */
export function at({ x = 0, y = 0, scale = 1, turn = 0, mirrored = false, opacity }: Place, body: string) {
  const flip = mirrored ? ' scale(-1 1)' : '';
  const alpha = opacity === undefined ? '' : ` opacity="${opacity}"`;
  return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})${flip}"${alpha}>${body}</g>`;
}

let ids = 0;
/** A gradient with its address to paint with; stops are evenly spread, or placed as [offset, colour]. */
export function gradient(
  kind: 'down' | 'across' | 'round',
  stops: (string | [number, string])[],
  attributes = '',
) {
  const id = `g${(ids += 1)}`;
  const list = stops
    .map(
      (stop, index) =>
        (typeof stop === 'string' ? [index / (stops.length - 1), stop] : stop) as [number, string],
    )
    .map(([offset, color]) => `<stop offset="${offset}" stop-color="${color}"/>`)
    .join('');
  const markup = {
    down: `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1" ${attributes}>${list}</linearGradient>`,
    across: `<linearGradient id="${id}" ${attributes}>${list}</linearGradient>`,
    round: `<radialGradient id="${id}" ${attributes}>${list}</radialGradient>`,
  }[kind];
  return { markup, paint: `url(#${id})` };
}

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

/** The same sequence on every run, so that a rebuild changes nothing. */
export function randomFrom(seed: number) {
  let state = seed;
  return (from = 0, to = 1) => {
    state = (state * 16807) % 2147483647;
    return from + (state / 2147483647) * (to - from);
  };
}
