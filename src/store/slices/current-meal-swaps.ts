import { createSlice } from '@reduxjs/toolkit';

export type CurrentMealSwapsState = object;

const initialState: CurrentMealSwapsState = {};

export const currentMealSwapsSlice = createSlice({ name: 'currentMealSwaps', initialState, reducers: {} });
