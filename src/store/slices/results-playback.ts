import { createSlice } from '@reduxjs/toolkit';

export type ResultsPlaybackState = object;

const initialState: ResultsPlaybackState = {};

export const resultsPlaybackSlice = createSlice({ name: 'resultsPlayback', initialState, reducers: {} });
