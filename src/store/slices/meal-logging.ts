import { createSlice } from '@reduxjs/toolkit';

export type MealLoggingState = object;

const initialState: MealLoggingState = {};

export const mealLoggingSlice = createSlice({ name: 'meal-logging', initialState, reducers: {} });
