import { createSlice } from '@reduxjs/toolkit';

export type UserProfileState = object;

const initialState: UserProfileState = {};

export const userProfileSlice = createSlice({ name: 'userProfile', initialState, reducers: {} });
