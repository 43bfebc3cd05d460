import { createSlice } from '@reduxjs/toolkit';

export type ReferralState = object;

const initialState: ReferralState = {};

export const referralSlice = createSlice({ name: 'referral', initialState, reducers: {} });
