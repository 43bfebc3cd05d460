import type { MealType } from '~/domain/meal/meal-type';

/** Priorities in a day's to-do list. The lowest number comes first. */
export const TodoOrder = { InProgressFasting: 0, SetMeal: 10, BloodSpot: 20, LessonTask: 30 } as const;

const orderOfMeals: Readonly<Record<MealType, number>> = { Breakfast: 1, Lunch: 2, Dinner: 3, Snack: 4 };

export const mealTypeOrder = (mealType?: MealType): number => (mealType ? orderOfMeals[mealType] : 0);

export interface TodoPlace {
  isOverdue?: boolean;
  sortPriority: number;
  dependentMealType?: MealType;
  minutesFromDependentMealType?: number;
}

const LATEST_MINUTE = 9999;

/** Sorts overdue items first. Among themselves, they are only sorted by meal. */
export function compareTodoItems(a: TodoPlace, b: TodoPlace): number {
  const byMeal = mealTypeOrder(a.dependentMealType) - mealTypeOrder(b.dependentMealType);
  if (a.isOverdue && b.isOverdue) return byMeal;
  return (
    Number(b.isOverdue ?? false) - Number(a.isOverdue ?? false) ||
    a.sortPriority - b.sortPriority ||
    byMeal ||
    (a.minutesFromDependentMealType ?? LATEST_MINUTE) - (b.minutesFromDependentMealType ?? LATEST_MINUTE)
  );
}
