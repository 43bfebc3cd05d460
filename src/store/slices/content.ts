import { createSlice } from '@reduxjs/toolkit';

export type ContentState = object;

const initialState: ContentState = {};

export const contentSlice = createSlice({ name: 'content', initialState, reducers: {} });
