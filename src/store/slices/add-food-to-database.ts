import { createSlice } from '@reduxjs/toolkit';

export type AddFoodToDatabaseState = object;

const initialState: AddFoodToDatabaseState = {};

export const addFoodToDatabaseSlice = createSlice({ name: 'addFoodToDatabase', initialState, reducers: {} });
