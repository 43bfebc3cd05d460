import { createSlice } from '@reduxjs/toolkit';

export type UserDietPreferencesState = object;

const initialState: UserDietPreferencesState = {};

export const userDietPreferencesSlice = createSlice({
  name: 'userDietPreferences',
  initialState,
  reducers: {},
});
