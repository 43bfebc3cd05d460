/**
 * Reads the outlines of a font's letters. Animations contain them, so that the text looks the same on every
 * phone.
 */
import { readFileSync } from 'node:fs';

type Point = { x: number; y: number; isOnCurve: boolean };
/** Closed curves. (0, 0) is the start of the baseline, 100 units are the font size, and y grows downwards. */
export type Letter = { width: number; paths: string[] };

/** Reads a TrueType file. Supports only the features that Latin letters need. */
export function lettersOf(file: URL): (letter: string) => Letter {
  const bytes = readFileSync(file);
  const tableOf = new Map<string, number>();
  for (let entry = 12; entry < 12 + bytes.readUInt16BE(4) * 16; entry += 16) {
    tableOf.set(bytes.toString('latin1', entry, entry + 4), bytes.readUInt32BE(entry + 8));
  }
  const table = (name: string) => tableOf.get(name)!;
  const unit = 100 / bytes.readUInt16BE(table('head') + 18);
  const hasLongOffsets = bytes.readUInt16BE(table('head') + 50) === 1;
  const widths = bytes.readUInt16BE(table('hhea') + 34);

  const glyphAt = (index: number) =>
    table('glyf') +
    (hasLongOffsets
      ? bytes.readUInt32BE(table('loca') + index * 4)
      : bytes.readUInt16BE(table('loca') + index * 2) * 2);

  function contoursOf(index: number): Point[][] {
    const start = glyphAt(index);
    if (start === glyphAt(index + 1)) return [];
    const count = bytes.readInt16BE(start);
    return count < 0 ? partsOf(start + 10) : simpleContours(start + 10, count);
  }

  /** Some letters, such as “i”, consist of other glyphs. */
  function partsOf(start: number): Point[][] {
    const flags = bytes.readUInt16BE(start);
    const hasWords = flags & 1;
    const [x, y] = hasWords
      ? [bytes.readInt16BE(start + 4), bytes.readInt16BE(start + 6)]
      : [bytes.readInt8(start + 4), bytes.readInt8(start + 5)];
    const moved = contoursOf(bytes.readUInt16BE(start + 2)).map((contour) =>
      contour.map((point) => ({ ...point, x: point.x + x, y: point.y + y })),
    );
    const hasMore = flags & 32;
    return hasMore ? [...moved, ...partsOf(start + (hasWords ? 8 : 6))] : moved;
  }

  function simpleContours(start: number, count: number): Point[][] {
    const ends = Array.from({ length: count }, (_, place) => bytes.readUInt16BE(start + place * 2));
    const total = ends.at(-1)! + 1;
    let at = start + count * 2;
    at += 2 + bytes.readUInt16BE(at);
    const flags: number[] = [];
    while (flags.length < total) {
      const flag = bytes[at++]!;
      const repeats = flag & 8 ? bytes[at++]! : 0;
      for (let copy = 0; copy <= repeats; copy += 1) flags.push(flag);
    }
    const readAxis = (isShort: number, isSame: number) => {
      let value = 0;
      return flags.map((flag) => {
        if (flag & isShort) value += flag & isSame ? bytes[at++]! : -bytes[at++]!;
        else if (!(flag & isSame)) {
          value += bytes.readInt16BE(at);
          at += 2;
        }
        return value;
      });
    };
    const xs = readAxis(2, 16);
    const ys = readAxis(4, 32);
    const points = flags.map((flag, place) => ({
      x: xs[place]!,
      y: ys[place]!,
      isOnCurve: Boolean(flag & 1),
    }));
    return ends.map((end, place) => points.slice(place === 0 ? 0 : ends[place - 1]! + 1, end + 1));
  }

  return (letter) => {
    const index = glyphIndex(bytes, table('cmap'), letter.codePointAt(0)!);
    const width = bytes.readUInt16BE(table('hmtx') + Math.min(index, widths - 1) * 4);
    return { width: width * unit, paths: contoursOf(index).map((contour) => pathOf(contour, unit)) };
  };
}

/** Returns the index of a character's glyph in the font. */
function glyphIndex(bytes: Buffer, cmap: number, code: number): number {
  const tables = Array.from(
    { length: bytes.readUInt16BE(cmap + 2) },
    (_, place) => cmap + bytes.readUInt32BE(cmap + 4 + place * 8 + 4),
  );
  const ranges = tables.find((start) => bytes.readUInt16BE(start) === 4)!;
  const size = bytes.readUInt16BE(ranges + 6);
  const ends = ranges + 14;
  for (let at = 0; at < size; at += 2) {
    if (code > bytes.readUInt16BE(ends + at)) continue;
    const first = bytes.readUInt16BE(ends + size + 2 + at);
    if (code < first) return 0;
    const shift = bytes.readInt16BE(ends + 2 * size + 2 + at);
    const offsetAt = ends + 3 * size + 2 + at;
    const offset = bytes.readUInt16BE(offsetAt);
    if (offset === 0) return (code + shift) & 0xffff;
    return (bytes.readUInt16BE(offsetAt + offset + (code - first) * 2) + shift) & 0xffff;
  }
  return 0;
}

/** Fonts leave out a point on the curve if it is halfway between two control points. This adds it again. */
function pathOf(contour: Point[], unit: number): string {
  const points = contour.flatMap((point, place) => {
    const next = contour[(place + 1) % contour.length]!;
    const middle = { x: (point.x + next.x) / 2, y: (point.y + next.y) / 2, isOnCurve: true };
    return point.isOnCurve || next.isOnCurve ? [point] : [point, middle];
  });
  const first = points.findIndex(({ isOnCurve }) => isOnCurve);
  const [start, ...others] = [...points.slice(first), ...points.slice(0, first)];
  const write = ({ x, y }: Point) => `${(x * unit).toFixed(1)} ${(-y * unit).toFixed(1)}`;
  let path = `M${write(start!)}`;
  let from = start!;
  for (let place = 0; place < others.length; place += 1) {
    const point = others[place]!;
    if (point.isOnCurve) {
      path += `L${write(point)}`;
      from = point;
      continue;
    }
    const end = others[place + 1] ?? start!;
    const towards = (one: Point) => ({
      ...one,
      x: one.x + ((point.x - one.x) * 2) / 3,
      y: one.y + ((point.y - one.y) * 2) / 3,
    });
    path += `C${write(towards(from))} ${write(towards(end))} ${write(end)}`;
    from = end;
    place += 1;
  }
  return `${path}Z`;
}
