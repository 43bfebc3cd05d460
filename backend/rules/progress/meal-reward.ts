import type { MealRewardCategory } from '~/domain/meal/meal-reward';

import { findFood, type Food } from '../../tables/foods.ts';
import { addDays, daysBetween } from '../days.ts';
import type { Body } from '../scores/body.ts';
import { eatenFoodsOf, type EatenFood } from '../scores/eaten-foods.ts';
import type { Meal } from '../scores/meal.ts';
import { plantOf, scoreTogether } from '../scores/meal-score.ts';
import { driversOf } from '../scores/readiness.ts';
import { rewardCategories, UNLOCKS_AT_LEVEL } from './levels.ts';
import { statusOf, type CountedDay, type DayStatus, type Streak } from './streak.ts';

/** Amounts from which a category is rated 2, 3, 4 and 5. Smaller amounts are rated 1. */
const STEPS: Record<MealRewardCategory, { unit: string; steps: readonly number[] }> = {
  MEAL_LOGGED: { unit: 'days', steps: [2, 3, 5, 7] },
  MEAL_SCORE: { unit: 'points', steps: [30, 45, 60, 90] },
  FIBRE: { unit: 'g', steps: [2, 4, 7, 10] },
  HIGH_QUALITY_FAT: { unit: 'g', steps: [3, 7, 12, 18] },
  HEALTHY_PROTEIN: { unit: 'g', steps: [4, 10, 18, 25] },
  UNIQUE_PLANT_COUNT: { unit: 'plants', steps: [2, 3, 5, 7] },
};

const BEST_RATING = 5;
const BEANS_PER_POINT = 2;
const DAYS_PER_AVOCADO = 3;
export const DAYS_SHOWN = 7;
/** Categories with a smaller amount are left out of the reward. */
const LEAST_AMOUNT = 0.5;

export interface RewardItem {
  category: MealRewardCategory;
  /** In `unit`. */
  amount: number;
  unit: string;
  /** From 1 to 5. */
  rating: number;
  /** 0 while the category is locked. */
  beans: number;
  isLocked: boolean;
  foodIds: string[];
}

export interface MealReward {
  items: RewardItem[];
  beans: number;
  avocados: number;
  /** From 1 to 5. Compares the beans with the most that a meal can earn at the member's level. */
  rating: number;
  /** Whether this meal extended the streak, because it is the first one of its day. */
  isStreakTrigger: boolean;
  streakLength: number;
  /** The last seven days, up to the day for which the meal counts. */
  days: { day: string; status: DayStatus }[];
}

/** The member's level, streak and counted days when they logged the meal. */
interface MemberAtMeal {
  body: Body;
  level: number;
  streak: Streak;
  /** Number of days that a meal can add to the streak: 2 if it also repaired the day before, otherwise 1. */
  growth: 1 | 2;
  firstOfWeek: string;
  /** The counted days of this week, and of the last `DAYS_SHOWN` days. */
  days: readonly CountedDay[];
}

/**
 * Returns the different plants that the member ate on these days. Each is given as a food that they ate:
 * hummus stands for chickpeas.
 */
export function plantsOn(days: readonly CountedDay[]): Food[] {
  const eaten = days.flatMap(({ plants }) => Object.entries(plants));
  const foods = new Map(eaten.map(([plant, { eatenAs }]) => [plant, eatenAs ?? plant]));
  return [...foods.values()].flatMap((id) => findFood(id) ?? []);
}

const avocadosFor = (days: number) => Math.floor(days / DAYS_PER_AVOCADO);

/** Returns the beans and avocados that a logged meal earns, and the reasons for them. */
export function rewardFor(
  meal: Meal,
  { body, level, streak, growth, firstOfWeek, days }: MemberAtMeal,
): MealReward {
  const today = streak.today;
  const isStreakTrigger = days.find(({ day }) => day === today)?.firstMeal === meal.id;
  const eaten = eatenFoodsOf(meal.dishes);
  const thisWeek = days.filter(({ day }) => day >= firstOfWeek);
  const isNew = (food: Food) => {
    const plant = plantOf(food);
    return thisWeek.find(({ plants }) => plants[plant])?.plants[plant]?.firstMeal === meal.id;
  };
  const items = [
    itemOf('MEAL_LOGGED', level, streak.length),
    itemOf('MEAL_SCORE', level, scoreTogether(eaten, body) ?? 0),
    ...nutritionItemsOf(eaten, level, isNew),
  ]
    .filter(({ amount }) => amount >= LEAST_AMOUNT)
    // Sorts the categories by the level that unlocks them.
    .sort((one, other) => rewardCategories.indexOf(one.category) - rewardCategories.indexOf(other.category));

  const beans = items.reduce((sum, item) => sum + item.beans, 0);
  const open = Object.values(UNLOCKS_AT_LEVEL).filter((unlocksAt) => unlocksAt <= level);
  const mostBeans = open.length * BEST_RATING * BEANS_PER_POINT;
  return {
    items,
    beans,
    avocados:
      isStreakTrigger || growth === 2 ? avocadosFor(streak.length) - avocadosFor(streak.length - growth) : 0,
    rating: Math.ceil((BEST_RATING * beans) / mostBeans),
    isStreakTrigger,
    streakLength: streak.length,
    days: daysBetween(addDays(today, 1 - DAYS_SHOWN), today).map((day) => ({
      day,
      status: statusOf(day, days, streak),
    })),
  };
}

const CATEGORY_OF_DRIVER = {
  FIBRE: 'FIBRE',
  HIGH_QUALITY_FATS: 'HIGH_QUALITY_FAT',
  PROTEIN_QUALITY: 'HEALTHY_PROTEIN',
  PLANT_DIVERSITY: 'UNIQUE_PLANT_COUNT',
} as const;

/** Returns the rewards for fibre, fat, protein and plants. Each plant counts once a week. */
function nutritionItemsOf(eaten: readonly EatenFood[], level: number, isNew: (plant: Food) => boolean) {
  return driversOf(eaten).map(({ type, value, foods }) => {
    if (type !== 'PLANT_DIVERSITY') return itemOf(CATEGORY_OF_DRIVER[type], level, value, foods);
    const newPlants = foods.filter(({ food }) => isNew(food));
    return itemOf(CATEGORY_OF_DRIVER[type], level, newPlants.length, newPlants);
  });
}

function itemOf(
  category: MealRewardCategory,
  level: number,
  amount: number,
  foods: { food: Food }[] = [],
): RewardItem {
  const { unit, steps } = STEPS[category];
  const rating = 1 + steps.filter((step) => amount >= step).length;
  const isLocked = UNLOCKS_AT_LEVEL[category] > level;
  const foodIds = foods.map(({ food }) => food.id);
  return {
    category,
    amount,
    unit,
    rating,
    beans: isLocked ? 0 : rating * BEANS_PER_POINT,
    isLocked,
    foodIds,
  };
}
