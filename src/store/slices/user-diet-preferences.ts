import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface UserDietPreferencesState {
  /** As in "vegan"; "mixed" is no restriction, and what an absent one counts as. */
  diet?: string;
  /** The member has chosen it here, and the service doesn't know yet. */
  isDietUnsent?: boolean;
  intolerances: string[];
}

const initialState: UserDietPreferencesState = { intolerances: [] };

export const userDietPreferencesSlice = createSlice({
  name: 'userDietPreferences',
  initialState,
  reducers: {
    setDiet(state, { payload }: PayloadAction<{ diet: string; isUnsent?: boolean }>) {
      state.diet = payload.diet;
      state.isDietUnsent = payload.isUnsent;
    },
    setIntolerances(state, { payload }: PayloadAction<{ intolerances: string[] }>) {
      state.intolerances = payload.intolerances;
    },
  },
});

export const { setDiet, setIntolerances } = userDietPreferencesSlice.actions;

export const selectUserDietPreferences = (state: { userDietPreferences: UserDietPreferencesState }) =>
  state.userDietPreferences;
