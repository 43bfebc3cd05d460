import { createSlice } from '@reduxjs/toolkit';

export type BrowseState = object;

const initialState: BrowseState = {};

export const browseSlice = createSlice({ name: 'browse', initialState, reducers: {} });
