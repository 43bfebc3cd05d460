import { calendarDaysBetweenTwoDates, newDateWithArgs } from '~/utils/dates';

/** The days of use on which members are asked what they think of the app. */
export const FEEDBACK_DAY_MODAL_SCHEDULE: readonly number[] = [3, 7];

/** Calendar days since then; 0 on the same day. */
export const getUserDayOfUse = (since?: string): number | undefined =>
  since === undefined
    ? undefined
    : calendarDaysBetweenTwoDates({ start: newDateWithArgs(since), end: new Date() });

export const isAskForFeedbackDay = (day: number): boolean => FEEDBACK_DAY_MODAL_SCHEDULE.includes(day);
