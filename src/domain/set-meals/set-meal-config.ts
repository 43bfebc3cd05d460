import type { MealType } from '~/domain/meal/meal-type';
import { AppException } from '~/utils/app-exception';
import type { SetMealType } from '~/utils/set-meal-type';

/** A standardised test meal that the member's study asks for. */
export interface SetMealConfig {
  /** A local date. */
  date: string;
  set_meal_type: SetMealType;
  /** When the meal is eaten. "LUNCH_180_POST_BREAKFAST" is a lunch, 180 minutes after breakfast. */
  set_meal_context_type: string;
  /** Minutes without food, from the start of the meal; 0 for no fast. */
  fasting_period: number;
}

const names: Readonly<Record<SetMealType, MealType>> = {
  b: 'Breakfast',
  l: 'Lunch',
  d: 'Dinner',
  s: 'Snack',
};

export function convertSetMealType(letter: SetMealType): MealType {
  const name = names[letter];
  if (!name) throw new AppException(`Unhandled set meal type: ${letter}`);
  return name;
}

/** For each context, the set meal that comes before, and the minutes from its start. */
const contexts: Readonly<Record<string, { after?: MealType; minutes: number }>> = {
  BREAKFAST_0: { minutes: 0 },
  LUNCH_180_POST_BREAKFAST: { after: 'Breakfast', minutes: 180 },
  LUNCH_240_POST_BREAKFAST: { after: 'Breakfast', minutes: 240 },
  SNACK_180_POST_LUNCH: { after: 'Lunch', minutes: 180 },
  SWEETENER_120_POST_LUNCH: { after: 'Lunch', minutes: 120 },
  SWEETENER_180_POST_LUNCH: { after: 'Lunch', minutes: 180 },
  SNACK_45_POST_SWEETENER: { after: 'Snack', minutes: 45 },
};

export const setMealDependentMealType = (context: string): MealType | undefined => contexts[context]?.after;

export const setMealMinutesFromDependentMealType = (context: string): number | undefined =>
  contexts[context]?.minutes;
