import { createSlice } from '@reduxjs/toolkit';

export type CoreLoopMealLoggingState = object;

const initialState: CoreLoopMealLoggingState = {};

export const coreLoopMealLoggingSlice = createSlice({
  name: 'coreLoopMealLogging',
  initialState,
  reducers: {},
});
