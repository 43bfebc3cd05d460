import { createSlice } from '@reduxjs/toolkit';

export type ImproveState = object;

const initialState: ImproveState = {};

export const improveSlice = createSlice({ name: 'improve', initialState, reducers: {} });
