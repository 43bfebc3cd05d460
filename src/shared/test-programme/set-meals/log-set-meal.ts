import { analyticsService } from '~/analytics/classic/analytics-service';
import type { MealType } from '~/domain/meal/meal-type';
import type { PlainMeal } from '~/domain/meal/meal';
import type { MealSubmission } from '~/domain/meal/meal-submission';
import { mealContainsKivFood } from '~/domain/set-meals/logged-set-meals';
import { dispatchMutation, dispatchQuery } from '~/services/base/dispatch-endpoint';
import { deleteSurely } from '~/services/base/fetch-error';
import { sendOnce } from '~/services/base/send-once';
import { journalApi } from '~/services/journal/endpoints';
import { getJournalData, refreshViewingDayJournalData } from '~/services/journal/journal-thunks';
import type { ServerMeal } from '~/services/journal/types';
import { changeSavedMeal } from '~/shared/meal-logging/change-saved-meal';
import { selectStudyCountry, selectUsername } from '~/store/slices/auth-selectors';
import { workSettled } from '~/store/slices/notifications';
import { selectUnansweredMeals } from '~/store/slices/outbox';
import { setSetMealToEdit, type TaskState } from '~/store/slices/task';
import type { AppThunk } from '~/store/store';
import { getLocalDateFromDate, newDateWithArgs } from '~/utils/dates';
import { within } from '~/utils/within';

import { createTaskThunk } from '../create-task-thunk';
import { createNewSetMealObject, updateSetMealObject } from './build-set-meal';
import { forgetSetMealAnswers } from './forget-answers';

const { deleteMeal, getMealsForDate, submitMeal } = journalApi.endpoints;

/** The longest time to wait until the diary is up to date. The meal is already saved by then. */
const LONGEST_REFRESH_MS = 5000;

/**
 * Keeps the saved meal in the store, so that the member changes it instead of logging another one. Skips this
 * if they have opened another set meal in the meantime. Also updates the diary.
 */
const takeStoredMeal =
  (meal: ServerMeal, isStillOpen: (task: TaskState) => boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (isStillOpen(getState().task)) {
      dispatch(setSetMealToEdit(meal));
      dispatch(forgetSetMealAnswers());
    }
    await within(LONGEST_REFRESH_MS, dispatch(getJournalData({ date: newDateWithArgs(meal.start_at) })));
  };

const describeSetMeal = ({ meal_type, start_at, dishes }: MealSubmission) =>
  [meal_type, getLocalDateFromDate(newDateWithArgs(start_at)), dishes[0]?.servings[0]?.food.id].join();

/** Logs the set meal with the answers in the store. If this fails, the answers are kept. */
export const createSetMeal = createTaskThunk(
  'task/createSetMeal',
  async (_: void, { dispatch, getState }) => {
    const state = getState();
    const { setMealType, setMealQuantityEaten, selectedSetMealBarcode, selectedMeasurementTime } = state.task;
    const dayOf = (task: TaskState) => task.setMealConfig?.date;
    const meal = await createNewSetMealObject(
      dispatch,
      selectStudyCountry(state),
      setMealType,
      setMealQuantityEaten,
      selectedSetMealBarcode,
      selectedMeasurementTime,
    );
    const day = getLocalDateFromDate(newDateWithArgs(meal.start_at));
    const stored = await sendOnce([selectUsername(state), 'set meal', setMealType, day], (id) => {
      meal.id = id;
      const submission = meal.prepareToSubmit();
      // After a restart, a failed try is still in the outbox. Uses its id, so that the meal isn't logged
      // twice.
      const former = selectUnansweredMeals(state).find(
        (sent) => describeSetMeal(sent) === describeSetMeal(submission),
      );
      if (former) dispatch(workSettled(former.id));
      return dispatchMutation(dispatch, submitMeal.initiate({ ...submission, id: former?.id ?? id }));
    });
    analyticsService.track({
      type: 'set_meal_completed',
      meal_type: setMealType,
      percentage_eaten: setMealQuantityEaten,
    });
    const isStillOpen = (task: TaskState) =>
      task.setMealType === setMealType && dayOf(task) === dayOf(state.task);
    await dispatch(takeStoredMeal(stored, isStillOpen));
  },
);

interface SetMealChange {
  setMealToEdit: PlainMeal;
  setMealType?: MealType;
  setMealQuantityEaten?: number;
  selectedSetMealBarcode?: string;
  /** In ISO 8601 format. */
  selectedMeasurementTime?: string;
}

export const updateSetMeal = createTaskThunk(
  'task/updateSetMealQuantity',
  async (change: SetMealChange, { dispatch, getState }) => {
    const country = selectStudyCountry(getState());
    const meal = await updateSetMealObject({ dispatch, country, ...change });
    const stored = await dispatch(changeSavedMeal({ before: change.setMealToEdit, after: meal.serialize() }));
    analyticsService.track({
      type: 'set_meal_changed',
      meal_type: stored.meal_type,
      percentage_eaten: change.setMealQuantityEaten ?? 0,
    });
    await dispatch(takeStoredMeal(stored, (task) => task.setMealToEdit?.id === stored.id));
  },
);

/**
 * Deletes the set meal, and any others of the same type on that day. Another phone may have logged it as
 * well, and a single one would still count as eaten.
 */
export const deleteSetMeal = createTaskThunk(
  'task/deleteSetMeal',
  async ({ id, start_at = '', meal_type }: PlainMeal, { dispatch }) => {
    const meals = await dispatchQuery(dispatch, getMealsForDate.initiate(newDateWithArgs(start_at)));
    const others = meals.filter(
      (meal) => meal.id !== id && meal.meal_type === meal_type && mealContainsKivFood(meal),
    );
    const remove = (meal: Pick<ServerMeal, 'id' | 'start_at'>) =>
      deleteSurely(() => dispatchMutation(dispatch, deleteMeal.initiate(meal)));
    await Promise.all([{ id, start_at }, ...others].map(remove));
    void dispatch(refreshViewingDayJournalData());
  },
);
