export type Point = readonly [x: number, y: number];

/** Colours that flow into each other over a shape; places are shares of its width and height. */
export type Gradient = { stops: readonly (readonly [at: number, color: string, opacity?: number])[] } & (
  { from: Point; radius: number } | { from: Point; to: Point }
);

/** One filled or stroked outline, in the units of its drawing; a path of absolute points alone (M, L, Q, C, Z). */
export interface Shape {
  d: string;
  fill?: string | Gradient;
  stroke?: string;
  strokeWidth?: number;
  opacity?: number;
}

/**
 * A piece of a drawing that moves as one, with the pieces that hang on it. It turns and stretches
 * around its pivot. Its own shapes lie below its parts, and later parts above earlier ones.
 */
export type Part<Name extends string = string> = {
  name?: Name;
  pivot?: Point;
  shapes?: readonly Shape[];
  parts?: readonly Part<Name>[];
  /** Not to be seen until a clip shows it. */
  hidden?: boolean;
};

/** The names of all parts of a figure. */
export type PartOf<Figure> =
  | (Figure extends { name: infer Name extends string } ? Name : never)
  | (Figure extends { parts: readonly (infer Child)[] } ? PartOf<Child> : never);

/** From one moment of a clip to another (ms), go to this value. Between its steps a part holds still. */
export type Step<Value> = readonly [from: number, to: number, value: Value, ease?: Ease];

export type Moves = {
  move?: Step<Point>[];
  /** Degrees, clockwise. */
  turn?: Step<number>[];
  size?: Step<Point>[];
  show?: Step<number>[];
};

/** The control points of each curve. */
export const EASES = {
  linear: [0, 0, 1, 1],
  soft: [0.45, 0, 0.55, 1],
  out: [0.1, 0.5, 0.4, 1],
  /** Thrown up, and falling down again. */
  rise: [0.33, 0.67, 0.67, 1],
  fall: [0.33, 0, 0.67, 0.33],
  /** Past its aim and back. */
  spring: [0.3, 1.8, 0.5, 1],
} as const;
export type Ease = keyof typeof EASES;

/**
 * One thing that a drawing does. It begins wherever the clip before it left each part; parts that it
 * doesn't name go back to their place.
 */
export type Clip<Name extends string = string> = {
  lasts: number;
  parts: { [name in Name]?: Moves };
  /** What it tells those who watch, by the moment. */
  events?: Record<number, string>;
  /** The clip that follows; its own name to go on and on. Without one, the drawing stays as it is. */
  next?: string;
  /** The moment that shows best what it is about: all that people see who want less motion. */
  still: number;
  /** It shows that moment only. */
  isStill?: boolean;
};

/** The numbers that a screen has set on a drawing. */
export type Values = Record<string, number>;

export type Drawing<Name extends string = string> = {
  size: Point;
  figure: Part<Name>;
  clips: Record<string, Clip<Name> | ((values: Values) => Clip<Name>)>;
  /** The clip that each input starts; a number that only prepares one starts none. */
  inputs: Record<string, string | undefined>;
  /** What it does unasked. */
  idle?: string;
};

/** The same steps again and again, each round so many milliseconds after the one before. */
export function repeat<Value>(times: number, every: number, steps: Step<Value>[]): Step<Value>[] {
  return Array.from({ length: times }, (_, round) =>
    steps.map(([from, to, ...rest]): Step<Value> => [from + round * every, to + round * every, ...rest]),
  ).flat();
}
