import { addDays } from 'date-fns';

import { DayStatus, type StreakDay } from '~/domain/meal/meal-reward';
import { getLocalDateFromDate, newDateWithArgs } from '~/utils/dates';
import { startOfLocalWeek } from '~/utils/weeks';

const DAYS_OF_A_WEEK = 7;
const MILESTONES = [14, 21, 30, 60, 90, 100, 150, 200, 250, 300, 350, 365];
/** So many days before a milestone, the row shows the way to it. */
const MILESTONE_IN_SIGHT = 3;
/** Otherwise today stands in the middle of the row. */
const DAYS_UP_TO_THE_MIDDLE = 4;

/** The current week up to today, as local dates. */
export function getStreakCalendarDateRange(country: string) {
  const today = new Date();
  const firstDay = startOfLocalWeek(today, country);
  return { from: getLocalDateFromDate(firstDay), to: getLocalDateFromDate(today) };
}

/** Adds days to come until the week is full. The days given end with `today`. */
export function formatCalendarDays(days?: readonly StreakDay[], today = new Date()): StreakDay[] {
  if (!days) return [];
  const toCome = Array.from({ length: Math.max(0, DAYS_OF_A_WEEK - days.length) }, (_, index) => ({
    date: getLocalDateFromDate(addDays(today, index + 1)),
    status: DayStatus.Empty,
  }));
  return [...days, ...toCome];
}

/** How many of the last days are shown. In the first week the row begins with the streak; a full week is shown whole. */
function countShownDays(streak: number): number {
  if (streak < DAYS_OF_A_WEEK) return streak;
  if (streak === DAYS_OF_A_WEEK) return Infinity;
  const milestone = MILESTONES.find((day) => day >= streak && day - streak <= MILESTONE_IN_SIGHT);
  return milestone === undefined ? DAYS_UP_TO_THE_MIDDLE : DAYS_OF_A_WEEK - (milestone - streak);
}

/** The week around the last of the days given, chosen by how long the streak is. */
export function getCalendarDays(streak: number, days: readonly StreakDay[]): StreakDay[] {
  const lastDay = days.at(-1);
  if (!lastDay || streak === 0) return [];
  // Midnight may have passed since the meal was logged: the week follows the day of the meal.
  return formatCalendarDays(days.slice(-countShownDays(streak)), newDateWithArgs(lastDay.date));
}

/** The days given end with today. */
export const wasYesterdayRepaired = (days: readonly StreakDay[] = []) =>
  days.at(-2)?.status === DayStatus.Repaired;
