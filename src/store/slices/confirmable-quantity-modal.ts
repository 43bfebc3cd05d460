import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';

import type { PlainDish, TextServing } from '~/domain/meal/dish';
import type { Food } from '~/domain/meal/food';
import type { MeasurementParams } from '~/domain/meal/measurement';
import type { PlainServing } from '~/domain/meal/serving';

import { cloneMealForEditing, resetMealLogging } from './meal-logging';

/** A food, dish or recipe whose amount the member still has to confirm. */
export interface Confirmable {
  /** The dish to which `serving` belongs, or the dish to confirm. */
  dish?: PlainDish;
  serving?: PlainServing;
  /** Where the member picked the item. For analytics. */
  source?: string;
  servingToReplace?: PlainServing | TextServing;
  isEditingRecipe?: boolean;
  /** Origin of a recipe, such as `photo_logging`. For analytics. */
  recipeOrigin?: string;
}

/** A food with the amount that the member logged last. */
export type RecentFood = Food &
  Pick<PlainServing, 'quantity' | 'unit' | 'serving_size'> & { start_at?: string };

export interface ConfirmableQuantityModalState {
  confirmable?: Confirmable;
  measurementParams?: MeasurementParams;
  selectedRecentFood?: RecentFood;
}

const initialState: ConfirmableQuantityModalState = {};

export const confirmableQuantityModalSlice = createSlice({
  name: 'confirmable-quantity-modal',
  initialState,
  reducers: {
    /**
     * Merges these fields into the current item. Reset the item when it's done, or the next one inherits its
     * fields.
     */
    onConfirmableSelected(state, { payload }: PayloadAction<Confirmable>) {
      state.confirmable = { ...state.confirmable, ...payload };
    },
    onConfirmableDismissed: () => initialState,
    onEditableMeasurementParamUpdate(state, { payload }: PayloadAction<MeasurementParams>) {
      state.measurementParams = payload;
    },
    onResetConfirmable(state) {
      delete state.confirmable;
    },
    onResetDishQuantityState(state) {
      delete state.confirmable;
      delete state.measurementParams;
    },
    onRecentFoodSelected(state, { payload }: PayloadAction<RecentFood>) {
      state.selectedRecentFood = payload;
    },
  },
  // A link may have led the member away from a meal before they confirmed the amount of a food.
  extraReducers: (builder) =>
    builder.addMatcher(isAnyOf(resetMealLogging, cloneMealForEditing), () => initialState),
});

export const {
  onConfirmableSelected,
  onConfirmableDismissed,
  onEditableMeasurementParamUpdate,
  onResetConfirmable,
  onResetDishQuantityState,
  onRecentFoodSelected,
} = confirmableQuantityModalSlice.actions;

interface Holder {
  confirmableQuantityModal: ConfirmableQuantityModalState;
}

export const useConfirmableSelector = () =>
  useSelector((state: Holder) => state.confirmableQuantityModal.confirmable);
