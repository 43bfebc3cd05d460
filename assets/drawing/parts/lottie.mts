/** Helpers that return parts of vector animations in the Lottie format. */
import svgpath from 'svgpath';

type Value = number | number[];
/** A value that changes over time: key frames, each with its value. */
export type Frames<T extends Value = Value> = { at: [frame: number, value: T][]; ease?: Ease };
type Animated<T extends Value = Value> = T | Frames<T>;

/** The control points of a cubic easing curve: `o` for the start, `i` for the end. */
type Ease = { o: [x: number, y: number]; i: [x: number, y: number] };
export const soft: Ease = { o: [0.4, 0], i: [0.2, 1] };

const isFrames = (value: Animated): value is Frames => typeof value === 'object' && !Array.isArray(value);
const list = (value: Value) => (Array.isArray(value) ? value : [value]);

export function property(value: Animated) {
  if (!isFrames(value)) return { a: 0, k: value };
  const { o, i } = value.ease ?? soft;
  const handle = ([x, y]: [number, number]) => ({ x: [x], y: [y] });
  const frames = value.at.map(([t, s], place) =>
    place < value.at.length - 1 ? { t, s: list(s), o: handle(o), i: handle(i) } : { t, s: list(s) },
  );
  return { a: 1, k: frames };
}

export const color = (hex: string) =>
  [1, 3, 5].map((from) => Number((parseInt(hex.slice(from, from + 2), 16) / 255).toFixed(3)));

export const fill = (hex: string, opacity: Animated = 100) => ({
  ty: 'fl',
  c: property([...color(hex), 1]),
  o: property(opacity),
  r: 1,
});
export const line = (hex: string, width: Animated, opacity: Animated = 100) => ({
  ty: 'st',
  c: property([...color(hex), 1]),
  w: property(width),
  o: property(opacity),
  lc: 2,
  lj: 2,
});
/** Shows only a part of a line. `from` and `to` are percentages of its length. */
export const trimmed = (from: Animated, to: Animated) => ({
  ty: 'tm',
  s: property(from),
  e: property(to),
  o: property(0),
  m: 1,
});

export const oval = (size: Animated<number[]>, position: Animated<number[]> = [0, 0]) => ({
  ty: 'el',
  s: property(size),
  p: property(position),
  d: 1,
});
export const rectangle = (
  size: Animated<number[]>,
  position: Animated<number[]> = [0, 0],
  round: Animated = 0,
) => ({
  ty: 'rc',
  s: property(size),
  p: property(position),
  r: property(round),
  d: 1,
});

/** Turns the data of an SVG path into a shape. The path may only contain one line. */
export function path(data: string) {
  const v: number[][] = [];
  const i: number[][] = [];
  const o: number[][] = [];
  const round = (number: number) => Math.round(number * 100) / 100;
  let isClosed = false;
  svgpath(data)
    .abs()
    .unshort()
    .unarc()
    .iterate((segment, _index, x, y) => {
      const [command, ...values] = segment as [string, ...number[]];
      if (command === 'Z') {
        isClosed = true;
        return;
      }
      const [endX, endY] =
        command === 'H'
          ? [values[0]!, y]
          : command === 'V'
            ? [x, values[0]!]
            : (values.slice(-2) as [number, number]);
      if (command === 'C') {
        o[o.length - 1] = [round(values[0]! - x), round(values[1]! - y)];
        i.push([round(values[2]! - endX), round(values[3]! - endY)]);
      } else i.push([0, 0]);
      v.push([round(endX), round(endY)]);
      o.push([0, 0]);
    });
  return { ty: 'sh', ks: { a: 0, k: { c: isClosed, v, i, o } } };
}

export type Placing = {
  position?: Animated<number[]>;
  anchor?: Animated<number[]>;
  scale?: Animated<number[]>;
  rotation?: Animated<number>;
  opacity?: Animated<number>;
};
const placing = ({
  position = [0, 0],
  anchor = [0, 0],
  scale = [100, 100],
  rotation = 0,
  opacity = 100,
}: Placing) => ({
  p: property(position),
  a: property(anchor),
  s: property(scale),
  r: property(rotation),
  o: property(opacity),
});

/** Groups shapes, so that they move together. The first one is on top. */
export const group = (items: object[], place: Placing = {}) => ({
  ty: 'gr',
  it: [...items, { ty: 'tr', ...placing(place) }],
});

type Layer = { name: string; frames: number } & Placing;

const layer = ({ name, frames, ...place }: Layer) => ({
  nm: name,
  ind: 1,
  ddd: 0,
  ip: 0,
  op: frames,
  st: 0,
  bm: 0,
  sr: 1,
  ks: placing(place),
});

export const shapeLayer = ({ shapes, ...options }: Layer & { shapes: object[] }) => ({
  ty: 4,
  ...layer(options),
  shapes,
});

type Words = Layer & { text: string; font: string; size: number; lineHeight: number; color: string };

/** Lines of text, centred on the layer's position. The animation must contain the outlines of the letters. */
export const textLayer = ({ text, font, size, lineHeight, color: hex, ...options }: Words) => {
  const lines = text.split('\n');
  const firstBaseline = size * 0.34 - ((lines.length - 1) * lineHeight) / 2;
  const style = { s: size, f: font, t: lines.join('\r'), j: 2, tr: 0, lh: lineHeight, ls: 0, fc: color(hex) };
  return {
    ty: 5,
    ...layer({ ...options, anchor: [0, -firstBaseline] }),
    t: { d: { k: [{ t: 0, s: style }] }, p: {}, m: { g: 1, a: property([0, 0]) }, a: [] },
  };
};

type Sheet = {
  name: string;
  width: number;
  height: number;
  frames: number;
  shapes: object[];
  layer?: string;
} & Placing;

export const animation = ({
  name,
  width,
  height,
  frames,
  shapes,
  layer: layerName = name,
  ...place
}: Sheet) => ({
  v: '5.7.0',
  nm: name,
  fr: 60,
  ip: 0,
  op: frames,
  w: width,
  h: height,
  ddd: 0,
  assets: [],
  layers: [shapeLayer({ name: layerName, frames, shapes, ...place })],
});
