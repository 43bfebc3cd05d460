import { useRef } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { calculateDishQuantity } from '~/domain/meal/measurement';
import type { PlainServing } from '~/domain/meal/serving';
import { showAlert } from '~/platform/dialogs';
import { foodScoreApi } from '~/services/monolith/food-scores';
import { getQuantityAndUnitText } from '~/shared/food/quantity-text';
import {
  createConfirmableServing,
  type ValidMeasurementParams,
} from '~/shared/meal-logging/confirmable-serving';
import { prepareMealToScore } from '~/shared/meal-logging/score-meal';
import type { Confirmable } from '~/store/slices/confirmable-quantity-modal';
import { useAppDispatch, type AppThunk } from '~/store/store';
import '~/translations/en/meal-logging';
import { t } from '~/translations/i18n';
import { within } from '~/utils/within';

import {
  perDishCalorieThreshold,
  perFoodCalorieThreshold,
  servingIsUnderQuantityThreshold,
  servingsAreUnderQuantityThreshold,
} from './calorie-limits';
import { validateMeasurementParams } from './validated-measurement';

/** Result of the check for unusually large amounts. Analytics use these strings: don't change them. */
export type HighCalorieCheckStatus =
  'skipped' | 'under-quantity-threshold' | 'under-calorie-threshold' | 'over-calorie-threshold';

/** Maximum time to wait for the calories. The member can't continue until then. */
const LONGEST_WAIT_MS = 5000;

/**
 * Returns the calories of the foods. Returns 0 if the request fails or takes too long, so that the app
 * doesn't question the amount.
 */
const askForCalories =
  (servings: readonly PlainServing[]): AppThunk<Promise<number>> =>
  async (dispatch) => {
    const { calculateMealScore } = foodScoreApi.endpoints;
    const asked = dispatch(calculateMealScore.initiate(servings, { subscribe: false }));
    const data = (await within(LONGEST_WAIT_MS, asked))?.data;
    return data?.total_nutrition?.calories ?? data?.scored_nutrition?.calories ?? 0;
  };

/**
 * Checks whether the amount has more calories than people usually eat. For an ingredient of a recipe, only
 * one portion counts.
 */
const judge =
  (
    confirmable: Confirmable,
    measurement: ValidMeasurementParams,
  ): AppThunk<Promise<HighCalorieCheckStatus>> =>
  async (dispatch, getState) => {
    const portions = confirmable.isEditingRecipe ? getState().recipeEdit.recipe.number_of_servings : 1;
    const factor = 1 / (portions || 1);
    const compare = async (servings: readonly PlainServing[], threshold: number) =>
      (await dispatch(askForCalories(servings))) * factor > threshold
        ? 'over-calorie-threshold'
        : 'under-calorie-threshold';

    const serving = createConfirmableServing(confirmable.serving, measurement)?.serialize();
    if (serving) {
      if (servingIsUnderQuantityThreshold(serving, factor)) return 'under-quantity-threshold';
      return compare([serving], perFoodCalorieThreshold);
    }
    const { dish } = confirmable;
    if (!dish) return 'skipped';
    if (servingsAreUnderQuantityThreshold(dish.servings, factor)) return 'under-quantity-threshold';
    if (measurement.quantity <= 1) return 'under-calorie-threshold';
    const portioned = { ...dish, ...calculateDishQuantity(dish, measurement) };
    return compare(prepareMealToScore([portioned]), perDishCalorieThreshold);
  };

function write({ option, quantity }: ValidMeasurementParams): string {
  switch (option.measurementType) {
    case 'servings':
    case 'percentage':
      return t(`journal-meal-item-quantity-modal.${option.measurementType}`, { count: quantity });
    default:
      return getQuantityAndUnitText({ ...option, quantity });
  }
}

export type OnQuantityConfirmed = (
  measurement: ValidMeasurementParams,
  highCalorieCheckStatus: HighCalorieCheckStatus,
  score: number | undefined,
) => void;

/**
 * Returns a function that confirms the amount. If it has unusually many calories, the app asks the member
 * first. Once they have confirmed an item, the app doesn't ask about it again.
 */
export function useHighCalorieItemCheck() {
  const dispatch = useAppDispatch();
  const confirmedIds = useRef(new Set<string>());

  const check =
    (onConfirm: OnQuantityConfirmed, score: number | undefined): AppThunk<Promise<void>> =>
    async (_dispatch, getState) => {
      const { confirmable, measurementParams } = getState().confirmableQuantityModal;
      const measurement = validateMeasurementParams(measurementParams);
      if (!measurement || !confirmable) return;

      const id = confirmable.serving?.id ?? confirmable.dish?.id;
      const isJudged = id && !confirmedIds.current.has(id);
      const status = isJudged ? await dispatch(judge(confirmable, measurement)) : 'skipped';
      // The sheet was closed during the check, or shows another item now.
      if (getState().confirmableQuantityModal.confirmable !== confirmable) return;
      if (!isJudged || status !== 'over-calorie-threshold') {
        onConfirm(measurement, status, score);
        return;
      }

      const quantityText = write(measurement);
      const answer = (didContinueWithoutEditing: boolean) =>
        analyticsService.track({
          type: 'high_calorie_item_alert_shown',
          itemType: confirmable.serving ? 'food' : 'recipe',
          parentType: confirmable.isEditingRecipe ? 'recipe' : 'meal',
          id,
          quantityText,
          didContinueWithoutEditing,
        });
      showAlert({
        title: t('journal-meal-item-quantity-modal.high-calorie-item-check.title', {
          quantityAndUnit: quantityText,
        }),
        message: t('journal-meal-item-quantity-modal.high-calorie-item-check.body'),
        isCancelable: false,
        buttons: [
          {
            text: t('journal-meal-item-quantity-modal.high-calorie-item-check.cta-confirm'),
            onPress() {
              confirmedIds.current.add(id);
              onConfirm(measurement, status, score);
              answer(true);
            },
          },
          {
            text: t('journal-meal-item-quantity-modal.high-calorie-item-check.cta-cancel'),
            onPress: () => answer(false),
          },
        ],
      });
    };

  return (onConfirm: OnQuantityConfirmed, score: number | undefined) => dispatch(check(onConfirm, score));
}
