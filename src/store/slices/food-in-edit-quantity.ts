import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { MeasurementParams } from '~/domain/meal/measurement';
import type { UPFClassification } from '~/domain/meal/upf-classification';

import type { IngredientServing } from './core-loop-meal-logging';

/** A row in the list of ingredients on the confirm screen. */
export interface Ingredient {
  /** Id of the food, or of the serving if no food was matched. */
  id: string;
  servingId: string;
  name: string;
  imageUrl?: string;
  score?: number;
  portion?: string;
  isUnmatched?: boolean;
  customDisplayText?: string;
  quickSwaps?: IngredientServing[];
  upfClassification?: UPFClassification;
}

export interface FoodInEditQuantityState {
  foodInEdit?: Partial<Ingredient>;
  measurementParams?: MeasurementParams;
}

const initialState: FoodInEditQuantityState = {};

/** The ingredient whose quantity is being chosen. */
export const foodInEditQuantitySlice = createSlice({
  name: 'foodInEditQuantity',
  initialState,
  reducers: {
    setFoodInEdit(state, { payload }: PayloadAction<Partial<Ingredient>>) {
      state.foodInEdit = { ...state.foodInEdit, ...payload };
    },
    setMeasurementParams(state, { payload }: PayloadAction<MeasurementParams>) {
      state.measurementParams = payload;
    },
    resetFoodInEditState: () => initialState,
  },
});

export const { setFoodInEdit, setMeasurementParams, resetFoodInEditState } = foodInEditQuantitySlice.actions;

interface Holder {
  foodInEditQuantity: FoodInEditQuantityState;
}

export const selectFoodInEdit = (state: Holder) => state.foodInEditQuantity.foodInEdit;
export const selectMeasurementParams = (state: Holder) => state.foodInEditQuantity.measurementParams;
