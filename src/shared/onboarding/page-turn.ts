import { MOTION_TOKENS } from 'design-system/tokens/motion';

export const TURN_MS = MOTION_TOKENS.duration.balanced;
export const TURN_CURVE = MOTION_TOKENS.curve.transform.productive;

export interface PagerPageProps {
  /** 0 for the current page, -1 for pages before it, and 1 for pages after it. */
  place: number;
  children: React.ReactNode;
}
