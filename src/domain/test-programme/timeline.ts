import type { ContentBlock } from './content-blocks';

/** The last day of a block on which its tasks of earlier days are listed as overdue. */
export const MAX_OVERDUE_DAY = 10;

/** Minutes without food after a blood-sugar experiment. */
export const BLOOD_SUGAR_EXPERIMENT_FASTING_TIME = 180;

/** Study days on which the member logs what they usually eat. */
export const typicalDietLoggingDays = (): number[] => [2, 3, 4];

/** "setup", "everyDay" or the number of a day in its block. */
export type DaySlot = 'setup' | 'everyDay' | number;

/** The places of all tasks and lessons in the programme. */
export interface TimelineSchedule {
  /** Keys by block and day. The day numbers are strings, such as "-1". */
  byBlockDay: Record<ContentBlock, Record<string, string[]>>;
  /** Block and day of each key. Each list has a single entry. */
  byKey: Record<string, [ContentBlock, DaySlot][]>;
}

/**
 * Returns a number for sorting the days of a block: tasks of every day come first, then the set-up, then the
 * days.
 */
export function sortValueForDay(daySlot: string): number {
  if (daySlot === 'everyDay') return -1000;
  if (daySlot === 'setup') return -100;
  return Number.parseInt(daySlot, 10);
}
