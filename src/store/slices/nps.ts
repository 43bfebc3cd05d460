import { createSlice } from '@reduxjs/toolkit';

export type NpsState = object;

const initialState: NpsState = {};

export const npsSlice = createSlice({ name: 'nps', initialState, reducers: {} });
