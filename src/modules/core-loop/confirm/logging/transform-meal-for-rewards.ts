import type { MealInConfirmation, MealInConfirmationDish } from '~/store/slices/core-loop-meal-logging';
import type { GenerateMealRewardsRequest } from '~/services/rewards/types';
import { readNumber } from '~/utils/quantities';
import { getTimeZone } from '~/utils/time-zone';

type RewardedMeal = GenerateMealRewardsRequest['meal'];

const readWhole = (portions: MealInConfirmationDish['serves']) =>
  portions === null || portions === undefined ? undefined : Number.parseInt(String(portions), 10);

const transformDish = ({ servings, serves, serves_eaten }: MealInConfirmationDish) => ({
  servings: servings.map(({ food, quantity, serving_size: size, unit, eaten = '1' }) => ({
    food: { id: food.id, name: food.name, brand_name: food.brand_name },
    quantity: readNumber(quantity),
    serving_size: size ? { name: size.name, unit: size.unit, amount: readNumber(size.amount) } : undefined,
    unit: unit ?? undefined,
    eaten: readNumber(eaten),
  })),
  serves: readWhole(serves),
  serves_eaten: readWhole(serves_eaten),
});

/** The meal as the rewards service takes it: as of now, whenever it was photographed. */
export const transformMealForRewards = (meal: MealInConfirmation | undefined): RewardedMeal => ({
  dishes: (meal?.dishes ?? []).map(transformDish),
  id: meal?.id,
  start_at: new Date().toISOString(),
  start_at_tz: getTimeZone(),
});
