import { analyticsService } from '~/analytics/classic/analytics-service';
import type { PlainMeal } from '~/domain/meal/meal';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { getJournalData } from '~/services/journal/journal-thunks';
import type { ServerMeal } from '~/services/journal/types';
import { customRecipesApi } from '~/services/monolith/custom-recipes';
import { scoringEndpoints } from '~/services/scoring/endpoints';
import { submitMeal } from '~/shared/meal-logging/submit-meal';
import type { FoodsTabContextValue } from '~/shared/search-stack/FoodsTabContext';
import type { IngredientSwap } from '~/store/slices/current-meal-swaps';
import { removeJournalMealScoresForId } from '~/store/slices/journal';
import type { MealLoggingState } from '~/store/slices/meal-logging';
import type { AppThunk } from '~/store/store';
import { AppException } from '~/utils/app-exception';
import { getLocalDateFromDate, newDateWithArgs } from '~/utils/dates';
import { within } from '~/utils/within';

const { listAllCustomRecipes, patchCustomRecipe } = customRecipesApi.endpoints;
const { dayScoreSeries } = scoringEndpoints.endpoints;

/** Maximum time to wait for the updated diary and score. The meal is already saved by then. */
const LONGEST_REFRESH_MS = 5000;

/** Marks the favourite recipe that was made from this meal as edited, because the two are now different. */
const markRecipeOf =
  (mealId: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { data: recipes = [] } = await dispatch(
      listAllCustomRecipes.initiate(undefined, { subscribe: false }),
    );
    const copy = recipes.find(
      (recipe) => recipe.is_favourite && !recipe.is_edited && recipe.cloned_from_meal_id === mealId,
    );
    if (copy) void dispatch(patchCustomRecipe.initiate({ id: copy.id, is_edited: true }));
  };

/** Reloads the diary and the score of a day. */
const refreshDay =
  (day: Date): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const date = getLocalDateFromDate(day);
    const span = { startDate: date, endDate: date };
    const askForScore = dayScoreSeries.initiate(span, { forceRefetch: true, subscribe: false });
    await Promise.all([dispatch(askForScore), dispatch(getJournalData({ date: day }))]);
  };

/** A meal at the time when the member saved it, with everything that is needed to save it. */
export interface Submission extends Pick<MealLoggingState, 'entryPoint' | 'score'> {
  meal: PlainMeal;
  /** The diary's version of the meal when the member started to change it. Missing for a new meal. */
  saved: ServerMeal | undefined;
  swaps: readonly IngredientSwap[];
  foodsTab?: FoodsTabContextValue;
}

export const reportSaveFailure = sentryService.reportAs({ title: 'Journal Error' });

/** Saves the meal and returns its id. Rejects only if saving fails: later errors are just reported. */
export const saveMeal =
  ({ meal, saved, swaps, entryPoint, score, foodsTab }: Submission): AppThunk<Promise<string>> =>
  async (dispatch) => {
    if (!meal.meal_type || !meal.start_at)
      throw new AppException('Unable to submit meal due to undefined meal type or start time.');
    const mealId = await dispatch(submitMeal({ update: saved ?? false, meal, swaps })).unwrap();

    try {
      if (saved) {
        void dispatch(markRecipeOf(mealId));
        dispatch(removeJournalMealScoresForId(mealId));
      }
      analyticsService.track({
        type: saved ? 'meal_updated' : 'meal_created',
        category: meal.meal_type,
        score: score?.score,
        has_image: Boolean(meal.photo),
        number_of_ingredients: meal.dishes.length,
        meal_id: mealId,
        entry_point: entryPoint?.name,
        recipeTags: meal.dishes.flatMap(({ tags }) => tags ?? []),
        sourceOrigin: 'meal_logging',
        ...foodsTab,
      });
      await within(LONGEST_REFRESH_MS, dispatch(refreshDay(newDateWithArgs(meal.start_at))));
    } catch (cause) {
      reportSaveFailure(cause);
    }
    return mealId;
  };
