import type { MealType } from '~/domain/meal/meal-type';

/** When a blood test is taken, in minutes after breakfast. */
export const TimeAfterBreakfast = {
  BeforeBreakfast: 0,
  ThirtyMinutesAfterBreakfast: 30,
  OneHourAfterBreakfast: 60,
  TwoHoursAfterBreakfast: 120,
  FourHoursAfterBreakfast: 240,
  FiveHoursAfterBreakfast: 300,
  SixHoursAfterBreakfast: 360,
} as const;
export type TimeAfterBreakfast = (typeof TimeAfterBreakfast)[keyof typeof TimeAfterBreakfast];

/**
 * The set meal that comes before each blood test, and the minutes between them. Lunch is four hours after
 * breakfast.
 */
const countedFrom: Readonly<Record<TimeAfterBreakfast, { meal?: MealType; minutes: number }>> = {
  0: { minutes: 0 },
  30: { meal: 'Breakfast', minutes: 30 },
  60: { meal: 'Breakfast', minutes: 60 },
  120: { meal: 'Breakfast', minutes: 120 },
  240: { meal: 'Breakfast', minutes: 240 },
  300: { meal: 'Lunch', minutes: 60 },
  360: { meal: 'Lunch', minutes: 120 },
};

export const bloodDependentMealType = (time: TimeAfterBreakfast): MealType | undefined =>
  countedFrom[time].meal;

export const bloodMinutesFromDependentMealType = (time: TimeAfterBreakfast): number =>
  countedFrom[time].minutes;
