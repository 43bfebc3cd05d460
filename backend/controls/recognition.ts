import type { Database } from '../data/database.ts';
import { settings } from '../data/settings.ts';

/** What can come of a photo of a meal. */
export const RECOGNITIONS = [
  'normal',
  'not-identified',
  'no-servings',
  'only-unmatched',
  'error',
  'ends-early',
] as const;

const LIFELIKE_PAUSE_MS = 1200;

/** How photos are recognised until somebody changes it. */
export function recognitionControls(database: Database) {
  const outcome = settings(database).get('recognition')?.value;
  const pause = settings(database).get('recognition-pause')?.value;
  return {
    outcome: RECOGNITIONS.find((one) => one === outcome) ?? 'normal',
    /** Milliseconds before the title, and again before the meal. */
    pause: Number(pause ?? LIFELIKE_PAUSE_MS),
  };
}
