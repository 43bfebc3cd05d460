import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';

export type UserExperience = 'CLASSIC' | 'FREE';

export interface AppState {
  appReady: boolean;
  justLoggedIn: boolean;
  kameleoonInitialised: boolean;
  /**
   * The edition that the member used last. It's kept after a logout, because it decides how the launch screen
   * looks.
   */
  userExperience?: UserExperience;
  /** Also true if analytics couldn't be set up, so that nobody waits for a service that is down. */
  isAnalyticsReady: boolean;
}

const initialState: AppState = {
  appReady: false,
  justLoggedIn: false,
  kameleoonInitialised: false,
  userExperience: undefined,
  isAnalyticsReady: false,
};

export const appSlice = createSlice({
  name: 'app',
  initialState,
  reducers: {
    setAppReady(state) {
      state.appReady = true;
    },
    setUserExperience(state, { payload }: PayloadAction<UserExperience>) {
      state.userExperience = payload;
    },
    userJustLoggedIn(state, { payload }: PayloadAction<boolean>) {
      state.justLoggedIn = payload;
    },
    setKameleoonInitialised(state, { payload }: PayloadAction<boolean>) {
      state.kameleoonInitialised = payload;
    },
    setAnalyticsReady(state, { payload }: PayloadAction<boolean>) {
      state.isAnalyticsReady = payload;
    },
  },
});

export const {
  setAppReady,
  setUserExperience,
  userJustLoggedIn,
  setKameleoonInitialised,
  setAnalyticsReady,
} = appSlice.actions;

/** Resets all slices and service caches except this slice. The root reducer handles it. */
export const manualPurgeWithExceptions = createAction('app/manualPurgeWithExceptions');

export const selectIsAnalyticsReady = (state: { app: AppState }) => state.app.isAnalyticsReady;
export const selectUserExperience = (state: { app: AppState }) => state.app.userExperience;
