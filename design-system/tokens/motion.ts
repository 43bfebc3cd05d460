/** The control points x1, y1, x2, y2 of a cubic Bézier curve. */
export type Curve = readonly [number, number, number, number];

export const MOTION_TOKENS = {
  curve: {
    transform: { productive: [0.2, 0, 0.38, 0.9], expressive: [0.4, 0.14, 0.3, 1] },
    entry: { productive: [0, 0, 0.38, 0.9], expressive: [0, 0, 0.3, 1] },
    exit: { productive: [0.2, 0, 1, 0.9], expressive: [0.4, 0.14, 1, 1] },
  },
  /** Milliseconds. */
  duration: { quick: 100, nimble: 200, balanced: 300, heavy: 400, slow: 500 },
} as const satisfies { curve: Record<string, Record<string, Curve>>; duration: Record<string, number> };
