import { sentryService } from '~/platform/crash-reports/sentry-service';
import { rewardsEndpoints } from '~/services/rewards/endpoints';
import type { MealInConfirmation } from '~/store/slices/core-loop-meal-logging';
import type { AppThunk } from '~/store/store';

import { transformMealForRewards } from './transform-meal-for-rewards';

/** Nobody waits longer than this for a celebration. */
const LONGEST_WAIT_MS = 10_000;

const { generateRewards } = rewardsEndpoints.endpoints;

interface Circumstances {
  withStreakRepair: boolean;
  /** An example meal, which earns nothing yet. */
  isEphemeralMeal: boolean;
}

/** Asks what a meal earned, which the store then holds; false when it got no answer. */
export const askForReward =
  (loggedMeal: MealInConfirmation | undefined, circumstances: Circumstances): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const earlierReward = getState().coreLoop.reward;
    try {
      const meal = transformMealForRewards(loggedMeal);
      const generateMealRewardsRequest = { load_testing: false, meal };
      await Promise.race([
        dispatch(
          generateRewards.initiate({ generateMealRewardsRequest, ...circumstances }, { track: false }),
        ),
        new Promise((resolve) => setTimeout(resolve, LONGEST_WAIT_MS)),
      ]);
    } catch (cause) {
      sentryService.captureException({ title: 'Error getting rewards for meal', cause });
    }
    return getState().coreLoop.reward !== earlierReward;
  };
