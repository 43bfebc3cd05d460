import { createSlice } from '@reduxjs/toolkit';

export type OnboardingState = object;

const initialState: OnboardingState = {};

export const onboardingSlice = createSlice({ name: 'onboarding', initialState, reducers: {} });
