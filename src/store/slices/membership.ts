import { createSlice } from '@reduxjs/toolkit';

export type MembershipState = object;

const initialState: MembershipState = {};

export const membershipSlice = createSlice({ name: 'membership', initialState, reducers: {} });
