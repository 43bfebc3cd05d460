import type { DSTheme } from './DSThemeProvider';

/** The name of a duration in the theme, or a number of milliseconds. */
export type MotionDuration = keyof DSTheme['motion']['duration'] | number;

export const millisecondsOf = (duration: MotionDuration, motion: DSTheme['motion']) =>
  typeof duration === 'number' ? duration : motion.duration[duration];
