export interface GaugeRingProps {
  /** The ring's outer diameter. */
  side: number;
  thickness: number;
  trackColor: string;
  color: string;
  /** The filled part of a whole circle, from 0 to `LONGEST_FILL`. */
  fill: number;
}

/** The ring is open for a quarter, at the bottom. */
export const LONGEST_FILL = 0.75;

/** A circle is drawn clockwise from its right; the ring begins at its lower left. */
export const START_ANGLE = 135;

export function ringOf(side: number, thickness: number) {
  const radius = (side - thickness) / 2;
  const length = 2 * Math.PI * radius;
  const circle = {
    cx: side / 2,
    cy: side / 2,
    r: radius,
    fill: 'none',
    strokeWidth: thickness,
    strokeLinecap: 'round',
  } as const;
  return { circle, length, track: [LONGEST_FILL * length, length] };
}
