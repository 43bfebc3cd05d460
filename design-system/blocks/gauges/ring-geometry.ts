export interface GaugeRingProps {
  /** The ring's outer diameter. */
  side: number;
  thickness: number;
  trackColor: string;
  color: string;
  /** Filled part of a whole circle, from 0 to `LONGEST_FILL`, or to 1 if `isClosed` is true. */
  fill: number;
  /** If true, the ring is a whole circle that starts at the top. Otherwise, it is open at the bottom. */
  isClosed?: boolean;
}

/** Length of an open ring, as part of a whole circle. A quarter is missing at the bottom. */
export const LONGEST_FILL = 0.75;

/**
 * Returns the rotation of the ring in degrees. Circles start at the right. A closed ring has to start at the
 * top, and an open one at the lower left.
 */
export const startAngleOf = (isClosed = false) => (isClosed ? -90 : 135);

export function ringOf(side: number, thickness: number, isClosed = false) {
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
  return { circle, length, track: [isClosed ? length : LONGEST_FILL * length, length] };
}
