import type { PlainDish } from '~/domain/meal/dish';
import { dispatchMutation, dispatchQuery } from '~/services/base/dispatch-endpoint';
import { mealRecognitionEndpoints } from '~/services/meal-recognition/endpoints';
import { foodSearchApi } from '~/services/monolith/foods';
import { addNewSwap as keepSwap, resetSwaps, type IngredientSwap } from '~/store/slices/current-meal-swaps';
import type { AppThunk } from '~/store/store';
import { getUserCountryLocale } from '~/translations/locale';

const { linkMealToSuggestion, addNewSwap } = mealRecognitionEndpoints.endpoints;
const { getFoodsBatch } = foodSearchApi.endpoints;

interface StoredMeal {
  mealId: string;
  dishes?: readonly Pick<PlainDish, 'id' | 'photo_logging_suggestion_id'>[];
  /** The swaps when the meal was sent. */
  swaps: readonly IngredientSwap[];
  /** If true, also reports the parent product of each swapped food. */
  withParents?: boolean;
}

/** Tells the recognition service which of its suggestions were logged, and what the member has swapped. */
export const learnFromMeal =
  ({ mealId, dishes = [], swaps, withParents = false }: StoredMeal): AppThunk =>
  (dispatch, getState) => {
    for (const { id: dishId, photo_logging_suggestion_id: suggestionId } of dishes) {
      if (!suggestionId) continue;
      learnLater(dispatchMutation(dispatch, linkMealToSuggestion.initiate({ dishId, mealId, suggestionId })));
    }
    const suggestionId = dishes[0]?.photo_logging_suggestion_id;
    if (suggestionId) learnLater(dispatch(reportSwaps(suggestionId, swaps, withParents)));
    // If swaps were made in the meantime, they are reported the next time that the meal is saved.
    const laterSwaps = getState().currentMealSwaps.currentSwaps.filter((swap) => !swaps.includes(swap));
    dispatch(resetSwaps());
    for (const swap of laterSwaps) dispatch(keepSwap(swap));
  };

/** Ignores errors: the meal is already saved, and failed requests are reported elsewhere. */
const learnLater = (lesson: Promise<unknown>) => void lesson.catch(() => undefined);

/** Sends the swaps. An empty list means that the member has accepted the suggestion unchanged. */
const reportSwaps =
  (
    suggestion_id: string,
    swaps: readonly IngredientSwap[],
    withParents: boolean,
  ): AppThunk<Promise<unknown>> =>
  async (dispatch) => {
    const food_ids = [...new Set(swaps.flatMap((swap) => [swap.originalIngredientId, swap.newIngredientId]))];
    const batch = { body: { food_ids }, country: getUserCountryLocale() };
    const foods = withParents ? await dispatchQuery(dispatch, getFoodsBatch.initiate(batch)) : [];
    const parentOf = (foodId: string) => foods.find(({ id }) => id === foodId)?.reference_product_parent;
    const reports = swaps.map(({ originalIngredientId, newIngredientId }) => ({
      original_ingredient_id: originalIngredientId,
      new_ingredient_id: newIngredientId,
      suggestion_id,
      original_ingredient_parent_id: parentOf(originalIngredientId)?.id,
      original_ingredient_parent_name: parentOf(originalIngredientId)?.name,
      new_ingredient_parent_id: parentOf(newIngredientId)?.id,
      new_ingredient_parent_name: parentOf(newIngredientId)?.name,
    }));
    return dispatchMutation(dispatch, addNewSwap.initiate(reports));
  };
