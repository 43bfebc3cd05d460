import type { MealReward } from '~/domain/meal/meal-reward';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { rewardsEndpoints } from '~/services/rewards/endpoints';
import type { GenerateMealRewardsRequest } from '~/services/rewards/types';
import type { MealInConfirmation, MealInConfirmationDish } from '~/store/slices/core-loop-meal-logging';
import type { AppThunk } from '~/store/store';
import { readNumber } from '~/utils/quantities';
import { getTimeZone } from '~/utils/time-zone';
import { within } from '~/utils/within';

/** Nobody waits longer than twice this for a celebration. */
const LONGEST_TRY_MS = 5_000;

const { generateRewards } = rewardsEndpoints.endpoints;

interface Circumstances {
  withStreakRepair: boolean;
  /** One of the onboarding's meals, which earns nothing yet. */
  isExample: boolean;
}

/** Asks what a meal earned, twice if need be; nothing when there is no answer in time. */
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
      // However often it is asked, the service gives a meal the same reward: whichever answer comes first tells it.
      const first = ask();
      return (await inTime(first)) ?? (await inTime(Promise.any([first, ask()])));
    } catch (cause) {
      sentryService.captureException({ title: 'Error getting rewards for meal', cause });
      return undefined;
    }
  };

/** The meal as the rewards service takes it: as of now, whenever it was photographed. */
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
