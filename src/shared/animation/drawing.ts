export type Point = readonly [x: number, y: number];

/** A gradient of colours. Positions and `radius` are fractions of the shape's width and height. */
export type Gradient = { stops: readonly (readonly [at: number, color: string, opacity?: number])[] } & (
  { from: Point; radius: number } | { from: Point; to: Point }
);

/**
 * A filled or stroked path, in the units of its drawing. `d` can only contain the commands M, L, Q, C and Z,
 * with absolute coordinates.
 */
export interface Shape {
  d: string;
  fill?: string | Gradient;
  stroke?: string;
  strokeWidth?: number;
  opacity?: number;
}

/**
 * A piece of a drawing that moves together with its `parts`. It turns and stretches around its `pivot`. Its
 * `parts` are drawn over its `shapes`, and later parts over earlier ones.
 */
export type Part<Name extends string = string> = {
  name?: Name;
  pivot?: Point;
  shapes?: readonly Shape[];
  parts?: readonly Part<Name>[];
  /** If true, the part is invisible until a clip shows it. */
  hidden?: boolean;
};

/** The names of all parts of a figure. */
export type PartOf<Figure> =
  | (Figure extends { name: infer Name extends string } ? Name : never)
  | (Figure extends { parts: readonly (infer Child)[] } ? PartOf<Child> : never);

/**
 * Changes a part to `value` between two moments of a clip, in milliseconds. Between its steps, nothing
 * changes.
 */
export type Step<Value> = readonly [from: number, to: number, value: Value, ease?: Ease];

export type Moves = {
  move?: Step<Point>[];
  /** In degrees, clockwise. */
  turn?: Step<number>[];
  size?: Step<Point>[];
  show?: Step<number>[];
};

/** Control points of each curve, as in the CSS function `cubic-bezier`. */
export const EASES = {
  linear: [0, 0, 1, 1],
  soft: [0.45, 0, 0.55, 1],
  out: [0.1, 0.5, 0.4, 1],
  /** `rise` slows down like a ball that is thrown up. `fall` speeds up like one that drops. */
  rise: [0.33, 0.67, 0.67, 1],
  fall: [0.33, 0, 0.67, 0.33],
  /** Overshoots the target, then returns to it. */
  spring: [0.3, 1.8, 0.5, 1],
} as const;
export type Ease = keyof typeof EASES;

/**
 * One animation of a drawing. Each part starts where the previous clip left it. Parts without steps return to
 * their usual position.
 */
export type Clip<Name extends string = string> = {
  lasts: number;
  parts: { [name in Name]?: Moves };
  /** Names of the events that the clip fires, by time in milliseconds. */
  events?: Record<number, string>;
  /**
   * Name of the clip that follows. A clip that names itself repeats. Without `next`, the drawing stays as it
   * is at the end.
   */
  next?: string;
  /**
   * The moment that best shows what the clip is about, in milliseconds. Members who prefer reduced motion see
   * it instead of the movement.
   */
  still: number;
  /** True if `standStill` has replaced the movement. */
  isStill?: boolean;
};

/** Numbers that a screen has set with `setInputState`, by input. */
export type Values = Record<string, number>;

export type Drawing<Name extends string = string> = {
  size: Point;
  figure: Part<Name>;
  clips: Record<string, Clip<Name> | ((values: Values) => Clip<Name>)>;
  /** Name of the clip that each input starts. `undefined` for a number that is only used by a later clip. */
  inputs: Record<string, string | undefined>;
  /** Name of the clip that plays until an input is fired. */
  idle?: string;
};

/** Repeats the steps. Each round starts `every` milliseconds after the previous one. */
export function repeat<Value>(times: number, every: number, steps: Step<Value>[]): Step<Value>[] {
  return Array.from({ length: times }, (_, round) =>
    steps.map(([from, to, ...rest]): Step<Value> => [from + round * every, to + round * every, ...rest]),
  ).flat();
}
