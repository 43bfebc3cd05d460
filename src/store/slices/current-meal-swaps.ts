import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';

import {
  createMealFromBarcodeResponse,
  initMealFromPartialDish,
  resetPhotographedMeal,
} from './core-loop-meal-logging';

/** Both are ids of foods. */
export interface IngredientSwap {
  originalIngredientId: string;
  newIngredientId: string;
}

export interface CurrentMealSwapsState {
  currentSwaps: IngredientSwap[];
}

const initialState: CurrentMealSwapsState = { currentSwaps: [] };

/**
 * Swaps that the member has made in the current meal. They are reported to the photo recognition once the
 * meal is logged.
 */
export const currentMealSwapsSlice = createSlice({
  name: 'currentMealSwaps',
  initialState,
  reducers: {
    addNewSwap(state, { payload }: PayloadAction<IngredientSwap>) {
      state.currentSwaps.push(payload);
    },
    resetSwaps: () => initialState,
  },
  extraReducers: (builder) =>
    builder.addMatcher(
      isAnyOf(initMealFromPartialDish, createMealFromBarcodeResponse, resetPhotographedMeal),
      () => initialState,
    ),
});

export const { addNewSwap, resetSwaps } = currentMealSwapsSlice.actions;
