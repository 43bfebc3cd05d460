import { createSlice } from '@reduxjs/toolkit';

export type ProgramState = object;

const initialState: ProgramState = {};

export const programSlice = createSlice({ name: 'program', initialState, reducers: {} });
