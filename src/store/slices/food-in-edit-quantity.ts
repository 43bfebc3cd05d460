import { createSlice } from '@reduxjs/toolkit';

export type FoodInEditQuantityState = object;

const initialState: FoodInEditQuantityState = {};

export const foodInEditQuantitySlice = createSlice({
  name: 'foodInEditQuantity',
  initialState,
  reducers: {},
});
