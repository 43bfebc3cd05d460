import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';

import {
  createMealFromBarcodeResponse,
  initMealFromPartialDish,
  type IngredientServing,
} from './core-loop-meal-logging';

export interface ConfirmMealTrackingState {
  initialMealServings?: IngredientServing[];
  initialMealName?: string;
  initialMealScore?: number;
  initialMealCalories?: number;
  /** In milliseconds, from `Date.now()`. */
  confirmScreenLoadedAt?: number;
}

interface InitialMeal {
  servings: IngredientServing[];
  mealName?: string;
  mealScore?: number;
  mealCalories?: number;
}

const initialState: ConfirmMealTrackingState = {};

/** The meal as the member first saw it. Their changes are counted by comparing with it. */
export const confirmMealTrackingSlice = createSlice({
  name: 'confirmMealTracking',
  initialState,
  reducers: {
    setInitialConfirmMeal(state, { payload }: PayloadAction<InitialMeal>) {
      state.initialMealServings = payload.servings;
      state.initialMealName = payload.mealName;
      state.initialMealScore = payload.mealScore;
      state.initialMealCalories = payload.mealCalories;
    },
    setConfirmScreenLoadedAt(state, { payload }: PayloadAction<number>) {
      state.confirmScreenLoadedAt = payload;
    },
    resetConfirmMealTrackingState: () => initialState,
  },
  extraReducers: (builder) =>
    // A new meal must not be compared with the previous one.
    builder.addMatcher(isAnyOf(initMealFromPartialDish, createMealFromBarcodeResponse), () => initialState),
});

export const { setInitialConfirmMeal, setConfirmScreenLoadedAt, resetConfirmMealTrackingState } =
  confirmMealTrackingSlice.actions;

export const selectConfirmMealTracking = (state: { confirmMealTracking: ConfirmMealTrackingState }) =>
  state.confirmMealTracking;
