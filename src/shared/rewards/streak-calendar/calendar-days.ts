import { addDays } from 'date-fns';

import { DayStatus, type StreakDay } from '~/domain/meal/meal-reward';
import { getLocalDateFromDate, newDateWithArgs } from '~/utils/dates';
import { startOfLocalWeek } from '~/utils/weeks';

const DAYS_OF_A_WEEK = 7;
const MILESTONES = [14, 21, 30, 60, 90, 100, 150, 200, 250, 300, 350, 365];
/** From this many days before a milestone on, the milestone is the last day of the row. */
const MILESTONE_IN_SIGHT = 3;
/** Number of days up to today if no milestone is near. This puts today in the middle of the row. */
const DAYS_UP_TO_THE_MIDDLE = 4;

/** Returns the first day of the current week, and today, as local dates. */
export function getStreakCalendarDateRange(country: string) {
  const today = new Date();
  const firstDay = startOfLocalWeek(today, country);
  return { from: getLocalDateFromDate(firstDay), to: getLocalDateFromDate(today) };
}

/** Adds future days until the week is full. The last of `days` has to be `today`. */
export function formatCalendarDays(days?: readonly StreakDay[], today = new Date()): StreakDay[] {
  if (!days) return [];
  const toCome = Array.from({ length: Math.max(0, DAYS_OF_A_WEEK - days.length) }, (_, index) => ({
    date: getLocalDateFromDate(addDays(today, index + 1)),
    status: DayStatus.Empty,
  }));
  return [...days, ...toCome];
}

/**
 * Returns how many of the last days to show. In the first week, the row starts with the first day of the
 * streak. `Infinity` shows all days.
 */
function countShownDays(streak: number): number {
  if (streak < DAYS_OF_A_WEEK) return streak;
  if (streak === DAYS_OF_A_WEEK) return Infinity;
  const milestone = MILESTONES.find((day) => day >= streak && day - streak <= MILESTONE_IN_SIGHT);
  return milestone === undefined ? DAYS_UP_TO_THE_MIDDLE : DAYS_OF_A_WEEK - (milestone - streak);
}

/**
 * Returns the week to show around the last of `days`. The length of the streak decides where the week starts.
 */
export function getCalendarDays(streak: number, days: readonly StreakDay[]): StreakDay[] {
  const lastDay = days.at(-1);
  if (!lastDay || streak === 0) return [];
  // Uses the day of the meal instead of the current day: midnight may have passed since the meal was logged.
  return formatCalendarDays(days.slice(-countShownDays(streak)), newDateWithArgs(lastDay.date));
}

/** The last of `days` has to be today. */
export const wasYesterdayRepaired = (days: readonly StreakDay[] = []) =>
  days.at(-2)?.status === DayStatus.Repaired;
