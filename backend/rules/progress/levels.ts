import type { MealRewardCategory } from '~/domain/meal/meal-reward';

/** Level from which meals earn beans in each category. */
export const UNLOCKS_AT_LEVEL: Record<MealRewardCategory, number> = {
  MEAL_LOGGED: 1,
  MEAL_SCORE: 1,
  FIBRE: 2,
  HIGH_QUALITY_FAT: 3,
  HEALTHY_PROTEIN: 4,
  UNIQUE_PLANT_COUNT: 5,
};

export const rewardCategories = Object.keys(UNLOCKS_AT_LEVEL) as MealRewardCategory[];

export const unlockedAt = (level: number): MealRewardCategory[] =>
  rewardCategories.filter((category) => UNLOCKS_AT_LEVEL[category] === level);

export const priceOfLevel = (level: number): number => 50 * (level - 1);
