import { createSlice } from '@reduxjs/toolkit';

export type DietAssessmentState = object;

const initialState: DietAssessmentState = {};

export const dietAssessmentSlice = createSlice({ name: 'dietAssessment', initialState, reducers: {} });
