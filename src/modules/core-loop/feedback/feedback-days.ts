import { calendarDaysBetweenTwoDates, newDateWithArgs } from '~/utils/dates';

/** Days of use on which members should be asked for feedback. No screen asks them yet. */
export const FEEDBACK_DAY_MODAL_SCHEDULE: readonly number[] = [3, 7];

/** Returns the number of calendar days since this date: 0 on the same day. */
export const getUserDayOfUse = (since?: string): number | undefined =>
  since === undefined
    ? undefined
    : calendarDaysBetweenTwoDates({ start: newDateWithArgs(since), end: new Date() });

export const isAskForFeedbackDay = (day: number): boolean => FEEDBACK_DAY_MODAL_SCHEDULE.includes(day);
