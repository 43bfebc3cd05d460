import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface ScreenSessionState {
  /** The route name of the screen being viewed. */
  screen?: string;
  /** A random id for this view of the screen. */
  sessionId?: string;
}

export const initialState: ScreenSessionState = { screen: undefined, sessionId: undefined };

export const screenSessionSlice = createSlice({
  name: 'screenSession',
  initialState,
  reducers: {
    startScreenSession: (_state, { payload }: PayloadAction<{ screen: string; sessionId: string }>) =>
      payload,
  },
});
