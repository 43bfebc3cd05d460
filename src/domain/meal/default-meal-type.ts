import { MealType } from './meal-type';

/** Returns the meal type that is usual at this hour, by the phone's clock. */
export function getDefaultMealType(date = new Date()): MealType {
  const hour = date.getHours();
  if (hour >= 6 && hour <= 10) return MealType.BREAKFAST;
  if (hour === 12 || hour === 13) return MealType.LUNCH;
  if (hour >= 18 && hour <= 21) return MealType.DINNER;
  return MealType.SNACK;
}
