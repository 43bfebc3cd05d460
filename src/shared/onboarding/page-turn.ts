import { MOTION_TOKENS } from 'design-system/tokens/motion';

export const TURN_MS = MOTION_TOKENS.duration.balanced;
export const TURN_CURVE = MOTION_TOKENS.curve.transform.productive;

export interface PagerPageProps {
  /** Where it stands: 0 in view, -1 before it, 1 after it. */
  place: number;
  children: React.ReactNode;
}
