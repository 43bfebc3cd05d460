import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface ImproveState {
  /** When the member last saw their result for the weekly target. In ISO 8601 format. */
  weeklyTargetReflectionSeen?: string;
  showPreviousWeek: boolean;
}

const initialState: ImproveState = { showPreviousWeek: false };

export const improveSlice = createSlice({
  name: 'improve',
  initialState,
  reducers: {
    onWeeklyTargetReflectionSeen(state, { payload }: PayloadAction<{ date: string }>) {
      state.weeklyTargetReflectionSeen = payload.date;
    },
    onShowPreviousWeek(state, { payload }: PayloadAction<boolean>) {
      state.showPreviousWeek = payload;
    },
  },
});

export const { onWeeklyTargetReflectionSeen, onShowPreviousWeek } = improveSlice.actions;
