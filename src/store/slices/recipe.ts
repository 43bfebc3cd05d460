import { createSlice } from '@reduxjs/toolkit';

export type RecipeState = object;

const initialState: RecipeState = {};

export const recipeSlice = createSlice({ name: 'recipe', initialState, reducers: {} });
