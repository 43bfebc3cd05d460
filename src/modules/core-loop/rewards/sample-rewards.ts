import blueberries from 'assets/images/food/blueberries.webp';
import kale from 'assets/images/food/kale.webp';
import lentils from 'assets/images/food/lentils.webp';
import salmon from 'assets/images/food/salmon.webp';
import walnuts from 'assets/images/food/walnuts.webp';
import { addDays } from 'date-fns';

import {
  DayStatus,
  MealRewardCategory,
  type MealReward,
  type RewardBreakdown,
  type StreakDay,
} from '~/domain/meal/meal-reward';
import { getLocalDateFromDate } from '~/utils/dates';

/** Sample rewards for the stories in the gallery. */

const { MEAL_LOGGED, MEAL_SCORE, FIBRE, HIGH_QUALITY_FAT, HEALTHY_PROTEIN, UNIQUE_PLANT_COUNT } =
  MealRewardCategory;

const foods = Object.entries({
  Kale: kale,
  Lentils: lentils,
  Salmon: salmon,
  Walnuts: walnuts,
  blueberries,
}).map(([name, picture]) => ({ id: name, name, imageUrl: String(picture) }));

const foodItems = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ ...foods[index % foods.length]!, id: `food-${index}` }));

export function sampleBreakdown(
  category: MealRewardCategory,
  rewardRating: number,
  foodCount: number,
  changes: Partial<RewardBreakdown> = {},
): RewardBreakdown {
  return {
    category,
    rewardRating,
    beans: rewardRating * 2,
    categoryAmount: 12.345,
    foodItems: foodItems(foodCount),
    ...changes,
  };
}

/** Returns the last days of a streak. `earlier` begins with the oldest day; today is added as logged. */
export function sampleDays(...earlier: DayStatus[]): StreakDay[] {
  const statuses = [...earlier, DayStatus.TodayLogged];
  return statuses.map((status, index) => ({
    status,
    date: getLocalDateFromDate(addDays(new Date(), index + 1 - statuses.length)),
  }));
}

const { Logged, Missed, Repaired } = DayStatus;
const fullWeek = sampleDays(Logged, Logged, Logged, Logged, Logged, Logged);

const locked = (category: MealRewardCategory, unlocksAtLevel: number) =>
  sampleBreakdown(category, 3, 2, { beans: 0, isLocked: true, unlocksAtLevel });

export const sampleRewards = {
  /** The member's first meal: all rewards for nutrition are still locked. */
  first: {
    rewardCollectionRating: 2,
    isStreakTrigger: true,
    rewardBreakdown: [
      sampleBreakdown(MEAL_LOGGED, 1, 0),
      sampleBreakdown(MEAL_SCORE, 3, 0),
      locked(FIBRE, 2),
      locked(HIGH_QUALITY_FAT, 3),
      locked(HEALTHY_PROTEIN, 4),
      locked(UNIQUE_PLANT_COUNT, 5),
    ],
    streaks: { currentStreakLength: 1, streakStatus: sampleDays(Missed, Missed) },
  },
  typical: {
    rewardCollectionRating: 3,
    isStreakTrigger: true,
    premiumCurrency: 1,
    rewardBreakdown: [
      sampleBreakdown(MEAL_LOGGED, 4, 0),
      sampleBreakdown(MEAL_SCORE, 4, 0),
      sampleBreakdown(FIBRE, 4, 3),
      sampleBreakdown(HIGH_QUALITY_FAT, 2, 2),
      locked(HEALTHY_PROTEIN, 4),
      locked(UNIQUE_PLANT_COUNT, 5),
    ],
    streaks: {
      currentStreakLength: 12,
      streakStatus: sampleDays(Logged, Logged, Logged, Logged, Logged, Repaired),
    },
  },
  /** A meal with all rewards that there are. */
  best: {
    rewardCollectionRating: 5,
    isStreakTrigger: true,
    rewardBreakdown: [
      sampleBreakdown(MEAL_LOGGED, 5, 0),
      sampleBreakdown(MEAL_SCORE, 5, 0),
      sampleBreakdown(FIBRE, 5, 5),
      sampleBreakdown(HIGH_QUALITY_FAT, 3, 1),
      sampleBreakdown(HEALTHY_PROTEIN, 4, 7),
      sampleBreakdown(UNIQUE_PLANT_COUNT, 5, 21, { categoryAmount: 21 }),
    ],
    streaks: { currentStreakLength: 366, streakStatus: fullWeek },
  },
} satisfies Record<string, MealReward>;
