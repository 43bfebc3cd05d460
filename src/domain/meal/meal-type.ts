export const MealType = {
  BREAKFAST: 'Breakfast',
  LUNCH: 'Lunch',
  DINNER: 'Dinner',
  SNACK: 'Snack',
} as const;
export type MealType = (typeof MealType)[keyof typeof MealType];

/** In the order in which they are offered. */
export const defaultMealTypes = Object.values(MealType);
