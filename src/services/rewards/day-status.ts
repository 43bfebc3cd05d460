import { isToday } from 'date-fns';

import { DayStatus } from '~/domain/meal/meal-reward';
import { newDateWithArgs } from '~/utils/dates';

/** Returns what the streak calendar shows for a local date with this status from the server. */
export function getRewardsStreakDayStatus(date: string, serverStatus: string): DayStatus {
  const isOfToday = isToday(newDateWithArgs(date));
  switch (serverStatus) {
    case 'HIT':
      return isOfToday ? DayStatus.TodayLogged : DayStatus.Logged;
    case 'MISS':
      return isOfToday ? DayStatus.TodayEmpty : DayStatus.Missed;
    case 'AVAILABLE':
      return isOfToday ? DayStatus.TodayEmpty : DayStatus.Empty;
    case 'REPAIRED':
      return DayStatus.Repaired;
    case 'REPAIRABLE':
      return DayStatus.Repairable;
    default:
      return DayStatus.Empty;
  }
}
