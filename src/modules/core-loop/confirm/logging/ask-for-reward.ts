import type { MealReward } from '~/domain/meal/meal-reward';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { rewardsEndpoints } from '~/services/rewards/endpoints';
import type { GenerateMealRewardsRequest } from '~/services/rewards/types';
import type { MealInConfirmation, MealInConfirmationDish } from '~/store/slices/core-loop-meal-logging';
import type { AppThunk } from '~/store/store';
import { readNumber } from '~/utils/quantities';
import { getTimeZone } from '~/utils/time-zone';
import { within } from '~/utils/within';

/** Longest time until the second request is sent, and then until the app continues without a reward. */
const LONGEST_TRY_MS = 5_000;

const { generateRewards } = rewardsEndpoints.endpoints;

interface Circumstances {
  withStreakRepair: boolean;
  /** True for the onboarding's example meals, which earn nothing yet. */
  isExample: boolean;
}

/**
 * Requests the meal's reward, and once more if the first request fails or is slow. Resolves to `undefined` if
 * neither returns a reward in time.
 */
export const askForReward =
  (
    meal: MealInConfirmation | undefined,
    { withStreakRepair, isExample }: Circumstances,
  ): AppThunk<Promise<MealReward | undefined>> =>
  async (dispatch) => {
    const ask = () =>
      dispatch(
        generateRewards.initiate(
          {
            generateMealRewardsRequest: { load_testing: false, meal: transformMealForRewards(meal) },
            withStreakRepair,
            isEphemeralMeal: isExample,
          },
          { track: false },
        ),
      ).unwrap();
    const inTime = (reward: Promise<MealReward>) =>
      within(
        LONGEST_TRY_MS,
        reward.catch(() => undefined),
      );
    try {
      // The service returns the same reward for a meal each time, so the first response of either request is
      // used.
      const first = ask();
      return (await inTime(first)) ?? (await inTime(Promise.any([first, ask()])));
    } catch (cause) {
      sentryService.captureException({ title: 'Error getting rewards for meal', cause });
      return undefined;
    }
  };

/** Converts the meal for the rewards service. The time is now, not when the photo was taken. */
const transformMealForRewards = (
  meal: MealInConfirmation | undefined,
): GenerateMealRewardsRequest['meal'] => ({
  dishes: (meal?.dishes ?? []).map(transformDish),
  id: meal?.id,
  start_at: new Date().toISOString(),
  start_at_tz: getTimeZone(),
});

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

const readWhole = (portions: MealInConfirmationDish['serves']) =>
  portions === null || portions === undefined ? undefined : Number.parseInt(String(portions), 10);
