import { createSlice } from '@reduxjs/toolkit';

export type ConfirmMealTrackingState = object;

const initialState: ConfirmMealTrackingState = {};

export const confirmMealTrackingSlice = createSlice({
  name: 'confirmMealTracking',
  initialState,
  reducers: {},
});
