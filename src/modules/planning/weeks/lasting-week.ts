import { useToday } from '~/utils/use-today';
import { getPlanOffsetByStartDate, getPlanStartDate } from '~/utils/weeks';

/** A week by its Monday. Nothing stands for this week, which goes on with the calendar. */
export type LastingWeek = string | undefined;

export const lastingWeekAt = (weekOffset: number): LastingWeek =>
  weekOffset === 0 ? undefined : getPlanStartDate(weekOffset);

/** Counted from today: who opens next week on a Sunday shops for it on Monday, when it is this week. */
export function useWeekOffset(week: LastingWeek): number {
  useToday();
  return getPlanOffsetByStartDate(week) ?? 0;
}
