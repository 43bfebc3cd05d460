/** A day that counts for the member's streak, because they logged a meal on it or repaired it later. */
export interface CountedDay {
  id: string;
  username: string;
  day: string;
  meals: number;
  /** Id of the meal that extended the streak. */
  firstMeal?: string;
  /** The different plants that were eaten, by the id that `plantOf` returns. */
  plants: Record<string, { meals: number; firstMeal: string; eatenAs?: string }>;
  status: 'HIT' | 'REPAIRED';
}

/** Status of a day in the streak calendar of the app. */
export type DayStatus = 'HIT' | 'MISS' | 'AVAILABLE' | 'REPAIRED' | 'REPAIRABLE';

export interface Streak {
  today: string;
  /** In days, up to today. If today has no meal yet, up to yesterday. */
  length: number;
  /** Yesterday's date, if a meal today can still repair the streak that was broken then. */
  repairable?: string;
}

export function statusOf(
  day: string,
  counted: readonly CountedDay[],
  { today, repairable }: Streak,
): DayStatus {
  const found = counted.find((one) => one.day === day);
  if (found) return found.status;
  if (day === repairable) return 'REPAIRABLE';
  return day < today ? 'MISS' : 'AVAILABLE';
}
