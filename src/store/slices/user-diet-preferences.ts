import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface UserDietPreferencesState {
  /** For example, "vegan". "mixed" means no restriction, and is the default. */
  diet?: string;
  /** Whether the member's choice still has to be sent to the service. */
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
