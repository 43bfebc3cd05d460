export const MealType = {
  BREAKFAST: 'Breakfast',
  LUNCH: 'Lunch',
  DINNER: 'Dinner',
  SNACK: 'Snack',
} as const;
export type MealType = (typeof MealType)[keyof typeof MealType];
