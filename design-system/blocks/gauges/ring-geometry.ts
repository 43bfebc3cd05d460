export interface GaugeRingProps {
  /** The ring's outer diameter. */
  side: number;
  thickness: number;
  trackColor: string;
  color: string;
  /** The filled part of a whole circle, from 0 to `LONGEST_FILL`. */
  fill: number;
  /** A whole circle from its top, in place of one that is open at the bottom. */
  isClosed?: boolean;
}

/** An open ring lacks a quarter, at the bottom. */
export const LONGEST_FILL = 0.75;

/** A circle is drawn clockwise from its right; an open ring begins at its lower left. */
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
