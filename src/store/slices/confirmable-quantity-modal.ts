import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';

import type { PlainDish, TextServing } from '~/domain/meal/dish';
import type { Food } from '~/domain/meal/food';
import type { MeasurementParams } from '~/domain/meal/measurement';
import type { PlainServing } from '~/domain/meal/serving';

import { cloneMealForEditing, resetMealLogging } from './meal-logging';

/** A food, a dish or a recipe that waits for the member to say how much. */
export interface Confirmable {
  /** The dish that the serving belongs to, or the whole dish that is waiting. */
  dish?: PlainDish;
  serving?: PlainServing;
  /** Where it was picked; for analytics. */
  source?: string;
  servingToReplace?: PlainServing | TextServing;
  isEditingRecipe?: boolean;
  /** How a recipe's dish came about; for analytics. */
  recipeOrigin?: string;
}

/** A food with the amount that was logged last. */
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
    /** Adds to what is waiting already, so whoever ends an item clears it. */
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
  // A link may have led away from a meal while one of its foods waited.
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
