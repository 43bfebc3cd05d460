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

/** The meal is stored by then: nobody waits longer for what it has changed. */
const LONGEST_REFRESH_MS = 5000;

/** A recipe that was made of the meal is no longer the same. */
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

/** Brings the diary and the score of a day up to date. */
const refreshDay =
  (day: Date): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const date = getLocalDateFromDate(day);
    const span = { startDate: date, endDate: date };
    const askForScore = dayScoreSeries.initiate(span, { forceRefetch: true, subscribe: false });
    await Promise.all([dispatch(askForScore), dispatch(getJournalData({ date: day }))]);
  };

/** A meal as it stood when the member saved it. */
export interface Submission extends Pick<MealLoggingState, 'entryPoint' | 'score'> {
  meal: PlainMeal;
  /** The one of the diary that it changes, as the member began with it; none for a new meal. */
  saved: ServerMeal | undefined;
  swaps: readonly IngredientSwap[];
  foodsTab?: FoodsTabContextValue;
}

export const reportSaveFailure = sentryService.reportAs({ title: 'Journal Error' });

/** Stores the meal. It fails only while nothing is stored. */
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
