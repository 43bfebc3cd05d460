import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The field that records each NPS survey, so that members are only asked once. */
const recordedFlags = {
  PostTestNps: 'recordedPostTestNPS',
  PostInsightsNps: 'recordedPostInsightsNPS',
  MatureNps: 'recordedMatureNps',
  PostPlanNps: 'recordedPostPlanNPS',
  PostGutRetestNps: 'recordedPostGutRetestNPS',
} as const;
export type NpsType = keyof typeof recordedFlags;

export type NpsState = Record<(typeof recordedFlags)[NpsType], boolean> & {
  /**
   * When the app first looked for surveys after the metabolic results were shipped, and none was due. Later
   * surveys count their days from this date.
   */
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
