import { createSlice } from '@reduxjs/toolkit';

export type EdiblesSearchState = object;

const initialState: EdiblesSearchState = {};

export const ediblesSearchSlice = createSlice({ name: 'ediblesSearch', initialState, reducers: {} });
