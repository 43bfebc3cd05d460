/** A day that counts for the member's streak: meals were logged on it, or it was made good afterwards. */
export interface CountedDay {
  id: string;
  username: string;
  day: string;
  meals: number;
  /** The one that made the streak grow. */
  firstMeal?: string;
  /** By the id of the food that names the plant. */
  plants: Record<string, { meals: number; firstMeal: string; eatenAs?: string }>;
  status: 'HIT' | 'REPAIRED';
}

/** How one day of the streak is told to the app. */
export type DayStatus = 'HIT' | 'MISS' | 'AVAILABLE' | 'REPAIRED' | 'REPAIRABLE';

export interface Streak {
  today: string;
  /** Up to today, or up to yesterday while today has no meal yet. */
  length: number;
  /** Yesterday, while a meal today can still save the streak that it broke. */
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
