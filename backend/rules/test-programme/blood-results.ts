import { measure } from './laboratory.ts';

/**
 * Returns the member's test result for control of blood sugar or blood fat (`tag`: triacylglycerol), from 35
 * to 95.
 */
export const bloodControlOf = (username: string, blood: 'glucose' | 'tag'): number =>
  Math.round(35 + 60 * measure(`${username}-${blood}-1`));
