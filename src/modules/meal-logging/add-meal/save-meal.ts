import { analyticsService } from '~/analytics/classic/analytics-service';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { getJournalData } from '~/services/journal/journal-thunks';
import type { ServerMeal } from '~/services/journal/types';
import { customRecipesApi } from '~/services/monolith/custom-recipes';
import { scoringEndpoints } from '~/services/scoring/endpoints';
import { submitMeal } from '~/shared/meal-logging/submit-meal';
import type { FoodsTabContextValue } from '~/shared/search-stack/FoodsTabContext';
import { removeJournalMealScoresForId, updateViewingDate } from '~/store/slices/journal';
import { setDayScore } from '~/store/slices/user-profile';
import type { AppThunk } from '~/store/store';
import { AppException } from '~/utils/app-exception';
import { getLocalDateFromDate, newDateWithArgs } from '~/utils/dates';

const { listAllCustomRecipes, patchCustomRecipe } = customRecipesApi.endpoints;
const { dayScoreSeries } = scoringEndpoints.endpoints;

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

/** Lets the diary open on the meal's day, with what the meal has changed there. */
const showInDiary =
  (day: Date): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(updateViewingDate(day));
    const date = getLocalDateFromDate(day);
    const span = { startDate: date, endDate: date };
    const askForScore = dayScoreSeries.initiate(span, { forceRefetch: true, subscribe: false });
    const [{ data: scores = [] }] = await Promise.all([
      dispatch(askForScore),
      dispatch(getJournalData({ date: day })),
    ]);
    dispatch(setDayScore(scores));
  };

interface Saving {
  saved?: ServerMeal;
  foodsTab?: FoodsTabContextValue;
}

export const reportSaveFailure = sentryService.reportAs({ title: 'Journal Error' });

/** Stores the meal in edit and gives its id. It fails only while nothing is stored. */
export const saveMeal =
  ({ saved, foodsTab }: Saving): AppThunk<Promise<string>> =>
  async (dispatch, getState) => {
    const { meal, entryPoint, score } = getState().mealLogging;
    if (!meal?.meal_type || !meal.start_at)
      throw new AppException('Unable to submit meal due to undefined meal type or start time.');
    const mealId = await dispatch(submitMeal({ update: saved !== undefined })).unwrap();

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
      await dispatch(showInDiary(newDateWithArgs(meal.start_at)));
    } catch (cause) {
      reportSaveFailure(cause);
    }
    return mealId;
  };
