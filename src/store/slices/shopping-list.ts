import { createSlice } from '@reduxjs/toolkit';

export type ShoppingListState = object;

const initialState: ShoppingListState = {};

export const shoppingListSlice = createSlice({ name: 'shoppingList', initialState, reducers: {} });
