import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface UserDietPreferencesState {
  /** As in "vegan"; "mixed" is no restriction, and what an absent one counts as. */
  diet?: string;
  intolerances: string[];
}

const initialState: UserDietPreferencesState = { intolerances: [] };

export const userDietPreferencesSlice = createSlice({
  name: 'userDietPreferences',
  initialState,
  reducers: {
    setDiet(state, { payload }: PayloadAction<{ diet: string }>) {
      state.diet = payload.diet;
    },
    setIntolerances(state, { payload }: PayloadAction<{ intolerances: string[] }>) {
      state.intolerances = payload.intolerances;
    },
  },
});

export const { setDiet, setIntolerances } = userDietPreferencesSlice.actions;

export const selectUserDietPreferences = (state: { userDietPreferences: UserDietPreferencesState }) =>
  state.userDietPreferences;
