import type { DSTheme } from './DSThemeProvider';

/** A duration of the theme, or milliseconds. */
export type MotionDuration = keyof DSTheme['motion']['duration'] | number;

export const millisecondsOf = (duration: MotionDuration, motion: DSTheme['motion']) =>
  typeof duration === 'number' ? duration : motion.duration[duration];
