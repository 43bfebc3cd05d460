import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';

import type { PlainDish } from '~/domain/meal/dish';
import type { Photo } from '~/domain/meal/food';
import { Meal, type PlainMeal } from '~/domain/meal/meal';
import type { MealScore } from '~/domain/meal/meal-score';
import type { MeasurementParams } from '~/domain/meal/measurement';
import type { PlainServing } from '~/domain/meal/serving';
import { AppException } from '~/utils/app-exception';

/** How the next food or quantity that the member confirms will change a dish. */
export interface DishEdit {
  action: 'insert' | 'update' | 'replace';
  type: 'dish' | 'serving' | 'unmatched-serving';
  dishId: string;
  swapServingId?: string;
  swapUnmatchedServingId?: string;
  swapFoodId?: string;
}

export interface MealLoggingEntryPoint {
  name: string;
  tag?: string;
}

export interface MealLoggingState {
  meal?: PlainMeal;
  editableInfo?: DishEdit;
  scoringMeal: boolean;
  /** Where logging began: "journal" or "companion". */
  source: string;
  score?: MealScore;
  hasUpdatedMealTiming?: boolean;
  entryPoint?: MealLoggingEntryPoint;
}

type InDish<Change> = PayloadAction<{ dishId: string } & Change>;

export const mealLoggingInitialState: MealLoggingState = {
  meal: undefined,
  editableInfo: undefined,
  scoringMeal: false,
  source: 'journal',
};

/** Values that reset the state when the next meal begins. */
const emptied = { meal: undefined, editableInfo: undefined, score: undefined, hasUpdatedMealTiming: false };

/** Changes the meal. If there is none, creates it with a new id. */
function editMeal(state: MealLoggingState, edit: (meal: Meal) => void) {
  const meal = new Meal(state.meal);
  edit(meal);
  state.meal = meal.serialize();
}

function needMeal({ meal }: MealLoggingState) {
  if (!meal) throw new AppException('Unable to find meal.');
}

/** The meal that the member is creating or changing. There is only one at a time. */
export const mealLoggingSlice = createSlice({
  name: 'meal-logging',
  initialState: mealLoggingInitialState,
  reducers: {
    setViewMeal(state, { payload }: PayloadAction<PlainMeal>) {
      state.meal = payload;
    },
    onDateTimeSelected(state, { payload }: PayloadAction<string>) {
      editMeal(state, (meal) => meal.setStartTime(payload));
      state.hasUpdatedMealTiming = true;
    },
    onMealTypeSelected(state, { payload }: PayloadAction<string>) {
      editMeal(state, (meal) => {
        meal.meal_type = payload;
      });
      state.hasUpdatedMealTiming = true;
    },
    onMealNameUpdated(state, { payload }: PayloadAction<string>) {
      editMeal(state, (meal) => {
        meal.name = payload;
      });
    },
    onMealImageUpdated({ meal }, { payload }: PayloadAction<Photo>) {
      if (meal) meal.photo = payload;
    },
    /** Expects the scores by food id. */
    addFoodScoresToMeal({ meal }, { payload }: PayloadAction<Record<string, number>>) {
      for (const { food } of meal?.dishes.flatMap(({ servings }) => servings) ?? []) {
        const score = payload[food.id];
        if (score !== undefined) food.score = score;
      }
    },
    cloneMealForEditing(state, { payload }: PayloadAction<PlainMeal>) {
      const meal = Meal.cloneMeal(payload);
      meal.setStartTime(new Date().toISOString());
      Object.assign(state, emptied, { meal: meal.serialize() });
    },
    onModifyingDishStart(state, { payload }: PayloadAction<DishEdit>) {
      state.editableInfo = payload;
    },
    onModifyingDishReset(state) {
      state.editableInfo = undefined;
    },
    onRecentMealSelected(state, { payload }: PayloadAction<PlainMeal>) {
      editMeal(state, (meal) => {
        meal.dishes.unshift(...new Meal(payload).dishes);
        meal.photo = payload.photo ?? null;
      });
    },
    onDishConfirmed(state, { payload }: PayloadAction<PlainDish>) {
      editMeal(state, (meal) => meal.insertDish(payload));
    },
    onDishRemove(state, { payload }: PayloadAction<string>) {
      editMeal(state, (meal) => meal.removeDish(payload));
      state.editableInfo = undefined;
    },
    onDishMeasurementUpdate(state, { payload }: InDish<{ measurement: MeasurementParams }>) {
      editMeal(state, (meal) => meal.updateDishMeasurement(payload.dishId, payload.measurement));
    },
    onDishNameUpdate({ meal }, { payload: { dishId, name } }: InDish<{ name: string }>) {
      const dish = meal?.dishes.find(({ id }) => id === dishId);
      if (!dish) throw new AppException(`Dish can not be found while updating name. Dish id: ${dishId}`);
      dish.name = name;
    },
    onServingAdded(state, { payload }: InDish<{ serving: PlainServing; shouldAddToBottom?: boolean }>) {
      const { dishId, serving, shouldAddToBottom } = payload;
      editMeal(state, (meal) => meal.insertServingIntoDish(dishId, serving, shouldAddToBottom));
      state.editableInfo = undefined;
    },
    onServingUpdate(state, { payload }: InDish<{ serving: PlainServing }>) {
      editMeal(state, (meal) => meal.updateServingFromDish(payload.dishId, payload.serving));
    },
    onServingRemove(state, { payload }: InDish<{ servingId: string }>) {
      needMeal(state);
      editMeal(state, (meal) => meal.removeServingFromDish(payload.dishId, payload.servingId));
    },
    onUnmatchedServingRemove(state, { payload }: InDish<{ servingId: string }>) {
      needMeal(state);
      editMeal(state, (meal) => meal.removeUnmatchedServingFromDish(payload.dishId, payload.servingId));
    },
    onServingSwapStart(state, { payload }: InDish<{ servingId: string; originalFoodId: string }>) {
      state.editableInfo = {
        action: 'replace',
        type: 'serving',
        dishId: payload.dishId,
        swapServingId: payload.servingId,
        swapFoodId: payload.originalFoodId,
      };
    },
    onServingSwap(state, { payload: { dishId, serving } }: InDish<{ serving: PlainServing }>) {
      const replacedId = state.editableInfo?.swapServingId;
      if (!replacedId) throw new AppException('Unable to find serving to replace. ID is missing');
      editMeal(state, (meal) => meal.replaceServingFromDish(dishId, replacedId, serving));
      state.editableInfo = undefined;
    },
    onServingSwapReset(state) {
      state.editableInfo = undefined;
    },
    onUnmatchedServingSwapStart(state, { payload }: InDish<{ servingId: string }>) {
      state.editableInfo = {
        action: 'replace',
        type: 'unmatched-serving',
        dishId: payload.dishId,
        swapUnmatchedServingId: payload.servingId,
      };
    },
    onUnmatchedServingSwap(state, { payload: { dishId, serving } }: InDish<{ serving: PlainServing }>) {
      const replacedId = state.editableInfo?.swapUnmatchedServingId;
      if (!replacedId) {
        throw new Error(
          'Unable to replace unmatched serving: Missing swapUnmatchedServingId in editableInfo',
        );
      }
      if (!state.meal?.dishes) {
        throw new Error('Unable to replace unmatched serving: Meal or dishes not found in state');
      }
      if (!state.meal.dishes.some(({ id }) => id === dishId)) {
        throw new Error(`Dish can not be found while updating meal. Dish id: ${dishId}`);
      }
      editMeal(state, (meal) => {
        meal.removeUnmatchedServingFromDish(dishId, replacedId);
        meal.insertServingIntoDish(dishId, serving);
      });
      state.editableInfo = undefined;
    },
    setMealScore(state, { payload }: PayloadAction<MealScore | undefined>) {
      state.score = payload;
    },
    setIsScoringMeal(state, { payload }: PayloadAction<boolean>) {
      state.scoringMeal = payload;
    },
    resetMealLogging(state) {
      Object.assign(state, emptied);
    },
    resetMealLoggingExceptTiming(state) {
      const { meal_type, start_at, start_at_tz } = state.meal ?? {};
      Object.assign(state, emptied, { meal: new Meal({ meal_type, start_at, start_at_tz }).serialize() });
    },
    startedLoggingFromSource(state, { payload }: PayloadAction<string>) {
      state.source = payload;
    },
    startedLoggingWithEntryPoint(state, { payload }: PayloadAction<MealLoggingEntryPoint>) {
      state.entryPoint = payload;
    },
  },
});

export const {
  setViewMeal,
  onDateTimeSelected,
  onMealTypeSelected,
  onMealNameUpdated,
  onMealImageUpdated,
  addFoodScoresToMeal,
  cloneMealForEditing,
  onModifyingDishStart,
  onModifyingDishReset,
  onRecentMealSelected,
  onDishConfirmed,
  onDishRemove,
  onDishMeasurementUpdate,
  onDishNameUpdate,
  onServingAdded,
  onServingUpdate,
  onServingRemove,
  onUnmatchedServingRemove,
  onServingSwapStart,
  onServingSwap,
  onServingSwapReset,
  onUnmatchedServingSwapStart,
  onUnmatchedServingSwap,
  setMealScore,
  setIsScoringMeal,
  resetMealLogging,
  resetMealLoggingExceptTiming,
  startedLoggingFromSource,
  startedLoggingWithEntryPoint,
} = mealLoggingSlice.actions;

interface Holder {
  mealLogging: MealLoggingState;
}

export const useMealLoggingState = () => useSelector((state: Holder) => state.mealLogging);

export const rawMealLoggingMeal = (state: Holder) => state.mealLogging.meal;
export const rawMealLoggingMealType = (state: Holder) => state.mealLogging.meal?.meal_type;
export const rawMealLoggingMealTime = (state: Holder) => state.mealLogging.meal?.start_at;
export const selectMealloggingId = (state: Holder) => state.mealLogging.meal?.id;
export const selectMealLoggingEntryPoint = (state: Holder) => state.mealLogging.entryPoint;
export const selectHasUpdatedMealTiming = (state: Holder) => state.mealLogging.hasUpdatedMealTiming ?? false;

const selectState = (state: Holder) => state.mealLogging;

/** Returns the serving that the next food will replace. */
export const selectServingToSwap = createSelector([selectState], ({ meal, editableInfo }) =>
  meal?.dishes.flatMap(({ servings }) => servings).find(({ id }) => id === editableInfo?.swapServingId),
);

/** Returns the unmatched ingredient that the next food will replace. */
export const selectUnmatchedServingToSwap = createSelector([selectState], ({ meal, editableInfo }) =>
  meal?.dishes
    .flatMap(({ unmatched_servings = [] }) => unmatched_servings)
    .find(({ id }) => id === editableInfo?.swapUnmatchedServingId),
);
