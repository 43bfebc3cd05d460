import { createSlice } from '@reduxjs/toolkit';

export type RecipeEditState = object;

const initialState: RecipeEditState = {};

export const recipeEditSlice = createSlice({ name: 'recipeEdit', initialState, reducers: {} });
