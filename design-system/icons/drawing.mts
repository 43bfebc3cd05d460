/** Functions for `icon-table.mts`. They make drawings from two icon sets and from our own paths. */
import { readFileSync } from 'node:fs';

import svgpath from 'svgpath';

/**
 * How a shape is painted:
 * - outline: a line in the icon's colour. The inside takes the icon's fill.
 * - line: a line that is never filled. `width` overrides the icon's line width.
 * - solid: filled with the icon's colour.
 * - badge, white: filled with a fixed colour, whatever the icon's colour is.
 */
export type Paint = 'outline' | 'line' | 'solid' | 'badge' | 'white';
export type Shape = { path: string; paint: Paint; width?: number };
export type Drawing = Shape[];

const setFile = (name: string) =>
  JSON.parse(
    readFileSync(new URL(`../../node_modules/@iconify-json/${name}/icons.json`, import.meta.url), 'utf8'),
  ) as { icons: Record<string, { body: string }> };
const sets = { lucide: setFile('lucide').icons, tabler: setFile('tabler').icons };

const isClosed = (path: string) => {
  if (/z\s*$/i.test(path)) return true;
  const ends: number[][] = [];
  svgpath(path)
    .abs()
    .unarc()
    .iterate((segment, _index, x, y) => {
      if (segment[0] === 'M') ends.push([segment[1], segment[2]]);
      const last = segment.length > 2 ? segment.slice(-2).map(Number) : [x, y];
      ends[1] = last;
    });
  const [from, to] = ends;
  return !!from && !!to && Math.hypot(from[0]! - to[0]!, from[1]! - to[1]!) < 0.05;
};

export const circle = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;

function rectangle(x: number, y: number, width: number, height: number, r: number) {
  if (r === 0) return `M${x} ${y}h${width}v${height}h${-width}z`;
  const [w, h] = [width - 2 * r, height - 2 * r];
  const corner = (dx: number, dy: number) => `a${r} ${r} 0 0 1 ${dx} ${dy}`;
  return `M${x + r} ${y}h${w}${corner(r, r)}v${h}${corner(-r, r)}h${-w}${corner(-r, -r)}v${-h}${corner(r, -r)}z`;
}

function elementPath(tag: string, attribute: (name: string) => string) {
  const number = (name: string) => Number(attribute(name) || 0);
  switch (tag) {
    case 'path':
      return attribute('d');
    case 'circle':
      return circle(number('cx'), number('cy'), number('r'));
    case 'ellipse': {
      const [x, y, rx, ry] = [number('cx'), number('cy'), number('rx'), number('ry')];
      return `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0z`;
    }
    case 'rect':
      return rectangle(
        number('x'),
        number('y'),
        number('width'),
        number('height'),
        number('rx') || number('ry'),
      );
    default:
      throw new Error(`The icon set contains a <${tag}>, which isn't supported yet`);
  }
}

/**
 * Reads one of our own paths. If it begins with "-", it is a line that is never filled. If it begins with
 * "*", it is a solid shape.
 */
function ownShape(text: string): Shape {
  if (text.startsWith('*')) return { path: text.slice(1), paint: 'solid' };
  if (text.startsWith('-')) return { path: text.slice(1), paint: 'line' };
  return { path: text, paint: isClosed(text) ? 'outline' : 'line' };
}

export type Source = string | string[] | Drawing;

/**
 * Returns a drawing. `source` is an icon of a set ("lucide:heart" or "tabler:heart"), our own paths, or a
 * finished drawing.
 */
export function draw(source: Source): Drawing {
  if (Array.isArray(source)) {
    return source.flatMap((part) => (typeof part === 'string' ? [ownShape(part)] : [part]));
  }
  const [set, name] = source.split(':') as [keyof typeof sets, string];
  if (!(set in sets)) return [ownShape(source)];
  const body = sets[set][name]?.body;
  if (!body) throw new Error(`No icon ${source}`);
  return [...body.matchAll(/<(\w+)([^>]*?)\/?>/g)]
    .filter(([, tag]) => tag !== 'g')
    .map(([, tag, attributes]): Shape => {
      const attribute = (key: string) => new RegExp(` ${key}="([^"]*)"`).exec(` ${attributes}`)?.[1] ?? '';
      const path = elementPath(tag!, attribute);
      if (attribute('fill') === 'currentColor') return { path, paint: 'solid' };
      return { path, paint: isClosed(path) ? 'outline' : 'line' };
    });
}

const changed = (source: Source, change: (path: ReturnType<typeof svgpath>) => unknown): Drawing =>
  draw(source).map((shape) => {
    const path = svgpath(shape.path);
    change(path);
    return { ...shape, path: path.toString() };
  });

/** Scales the drawing, then moves it. */
export const placed = (source: Source, scale: number, x: number, y: number) =>
  changed(source, (path) => path.scale(scale).translate(x, y));
export const mirrored = (source: Source) => changed(source, (path) => path.scale(-1, 1).translate(24, 0));
export const turned = (source: Source, degrees: number) =>
  changed(source, (path) => path.rotate(degrees, 12, 12));
export const centred = (source: Source, scale: number) =>
  placed(source, scale, 12 - 12 * scale, 12 - 12 * scale);
export const together = (...sources: Source[]) => sources.flatMap(draw);

/** Turns all shapes into lines of a fixed width. */
export const ruled = (source: Source, width: number): Drawing =>
  draw(source).map((shape) => ({ ...shape, paint: 'line', width }));
/** Makes open lines take the icon's fill, too. For icons that are shown filled. */
export const fillable = (source: Source): Drawing =>
  draw(source).map((shape) => (shape.paint === 'line' ? { ...shape, paint: 'outline' } : shape));
export const painted = (source: Source, paint: Paint): Drawing =>
  draw(source).map((shape) => ({ ...shape, paint }));

const marks = {
  tick: 'M15.5 19.2l2.2 2.3l4.8-5',
  cross: 'M16.5 16.5l5.5 5.5m0-5.5l-5.5 5.5',
  plus: 'M19 16v6.5m-3.25-3.25h6.5',
  minus: 'M15.75 19h6.5',
  warning: 'M19.5 15.5v4m0 3v.01',
  info: 'M19.5 22.5v-4m0-3v.01',
  triangle: 'M19.25 15.5l3.75 7h-7.5z',
  pencil: 'M15.5 22.5l.6-2.7l4.5-4.5a1.48 1.48 0 0 1 2.1 2.1l-4.5 4.5z',
  clock: `${circle(19, 19, 3.75)}M19 17v2l1.3 1`,
  eye: 'M14 19.3c1.3-2.2 3-3.3 5-3.3s3.7 1.1 5 3.3c-1.3 2.2-3 3.3-5 3.3s-3.7-1.1-5-3.3zm5 0v.01',
  up: 'M19 22.5v-6.5m-2.75 2.75L19 16l2.75 2.75',
  down: 'M19 16v6.5m-2.75-2.75L19 22.5l2.75-2.75',
  drop: 'M19 14.5c1.9 2 3 3.5 3 5a3 3 0 0 1-6 0c0-1.5 1.1-3 3-5z',
  wave: 'M14.5 21.5c2 0 1.5-4.5 3.5-4.5s1.5 3 3 3h1.5',
};

/** Makes the drawing a little smaller, and adds a mark at the lower right. */
export const marked = (source: Source, mark: keyof typeof marks) =>
  together(placed(source, 0.74, -0.5, -0.5), `-${marks[mark]}`);
export const crossedOut = (source: Source) => together(source, '-M3 3l18 18');
export const circled = (source: Source, scale = 0.55) =>
  together([{ path: circle(12, 12, 10), paint: 'outline' }], centred(source, scale));
/** Puts the drawing between the corners of a viewfinder. */
export const framed = (source: Source, scale = 0.56) =>
  together(
    'M3 7V5a2 2 0 0 1 2-2h2M17 3h2a2 2 0 0 1 2 2v2M21 17v2a2 2 0 0 1-2 2h-2M7 21H5a2 2 0 0 1-2-2v-2',
    centred(source, scale),
  );
/** Puts the drawing on the page of a calendar. */
export const onCalendar = (source: Source, x = 12, scale = 0.42) =>
  together('lucide:calendar', placed(source, scale, x - 12 * scale, 15.8 - 12 * scale));
/** Makes the drawing smaller and moves it down. */
export const lowered = (source: Source) => placed(source, 0.75, 3, 6);
/** Combines two drawings. The second one is at the lower right, in front of the first. */
export const pair = (first: Source, second: Source) =>
  together(placed(first, 0.6, -0.8, 0), placed(second, 0.6, 10.4, 9.6));
