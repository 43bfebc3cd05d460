import { createSlice } from '@reduxjs/toolkit';

export type CoreLoopState = object;

const initialState: CoreLoopState = {};

export const coreLoopSlice = createSlice({ name: 'coreLoop', initialState, reducers: {} });
