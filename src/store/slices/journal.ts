import { createSlice } from '@reduxjs/toolkit';

export type JournalState = object;

const initialState: JournalState = {};

export const journalSlice = createSlice({ name: 'journal', initialState, reducers: {} });
