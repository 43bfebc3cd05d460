import { createSlice } from '@reduxjs/toolkit';

export type SearchState = object;

const initialState: SearchState = {};

export const searchSlice = createSlice({ name: 'search', initialState, reducers: {} });
