import { createSlice } from '@reduxjs/toolkit';

export type ConfirmableQuantityModalState = object;

const initialState: ConfirmableQuantityModalState = {};

export const confirmableQuantityModalSlice = createSlice({
  name: 'confirmable-quantity-modal',
  initialState,
  reducers: {},
});
