import { measure } from './laboratory.ts';

/** How well a member's body copes with sugar, or with fat (triacylglycerol), in the blood: what their test has found. */
export const bloodControlOf = (username: string, blood: 'glucose' | 'tag'): number =>
  Math.round(35 + 60 * measure(`${username}-${blood}-1`));
