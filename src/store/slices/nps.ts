import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Net-promoter surveys, each of which is asked once. */
const recordedFlags = {
  PostTestNps: 'recordedPostTestNPS',
  PostInsightsNps: 'recordedPostInsightsNPS',
  MatureNps: 'recordedMatureNps',
  PostPlanNps: 'recordedPostPlanNPS',
  PostGutRetestNps: 'recordedPostGutRetestNPS',
} as const;
export type NpsType = keyof typeof recordedFlags;

export type NpsState = Record<(typeof recordedFlags)[NpsType], boolean> & {
  /** The first look at the surveys after the metabolic results were shipped; later ones count days from it. */
  logInAfterResultsDate?: string;
  lastRejectedNpsDate?: string;
};

const initialState: NpsState = {
  recordedPostTestNPS: false,
  recordedPostInsightsNPS: false,
  recordedMatureNps: false,
  recordedPostPlanNPS: false,
  recordedPostGutRetestNPS: false,
};

export const npsSlice = createSlice({
  name: 'nps',
  initialState,
  reducers: {
    setRecordedNps(state, { payload }: PayloadAction<NpsType>) {
      state[recordedFlags[payload]] = true;
    },
    setLogInAfterResults(state, { payload }: PayloadAction<string>) {
      state.logInAfterResultsDate = payload;
    },
    setLastRejectedNps(state, { payload }: PayloadAction<string>) {
      state.lastRejectedNpsDate = payload;
    },
  },
});

export const { setRecordedNps, setLogInAfterResults, setLastRejectedNps } = npsSlice.actions;
