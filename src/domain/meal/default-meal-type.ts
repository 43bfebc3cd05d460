import { MealType } from './meal-type';

/** What people mostly call a meal at that hour of their day. */
export function getDefaultMealType(date = new Date()): MealType {
  const hour = date.getHours();
  if (hour >= 6 && hour <= 10) return MealType.BREAKFAST;
  if (hour === 12 || hour === 13) return MealType.LUNCH;
  if (hour >= 18 && hour <= 21) return MealType.DINNER;
  return MealType.SNACK;
}
