import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface DayScore {
  /** A local date. */
  date: string;
  /** Null for a day without a score. */
  day_score: number | null;
}

export interface UserProfileState {
  /** Scores of days, by their date. */
  kivScore: Record<string, DayScore>;
}

const initialState: UserProfileState = { kivScore: {} };

export const userProfileSlice = createSlice({
  name: 'userProfile',
  initialState,
  reducers: {
    setDayScore(state, { payload }: PayloadAction<DayScore[]>) {
      for (const score of payload) state.kivScore[score.date] = score;
    },
  },
});

export const { setDayScore } = userProfileSlice.actions;
