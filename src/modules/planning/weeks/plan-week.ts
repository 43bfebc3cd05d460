import { useToday } from '~/utils/use-today';
import { getPlanOffsetByStartDate, getPlanStartDate } from '~/utils/weeks';

/** The Monday of a week. `undefined` is always the current week, even after a new one has begun. */
export type PlanWeek = string | undefined;

export const planWeekAt = (weekOffset: number): PlanWeek =>
  weekOffset === 0 ? undefined : getPlanStartDate(weekOffset);

/**
 * Returns how many weeks the week is from the current one. This changes over time: next week's list, opened
 * on Sunday, is this week's on Monday.
 */
export function useWeekOffset(week: PlanWeek): number {
  useToday();
  return getPlanOffsetByStartDate(week) ?? 0;
}
