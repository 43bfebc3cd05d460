import { createSlice } from '@reduxjs/toolkit';

export type FoodState = object;

const initialState: FoodState = {};

export const foodSlice = createSlice({ name: 'food', initialState, reducers: {} });
