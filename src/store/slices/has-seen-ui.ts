import { createSlice } from '@reduxjs/toolkit';

export type HasSeenUiState = object;

const initialState: HasSeenUiState = {};

export const hasSeenUISlice = createSlice({ name: 'hasSeenUI', initialState, reducers: {} });
