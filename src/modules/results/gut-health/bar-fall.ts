import type { Curve } from 'design-system/tokens/motion';

export const FALL_MS = 400;
export const FALL_CURVE: Curve = [0.87, 0, 0.13, 1];

export interface BarFillProps {
  /** From 0 to 1. */
  fill: number;
  color: string;
}
