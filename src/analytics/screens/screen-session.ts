import { createAsyncThunk } from '@reduxjs/toolkit';

import { analyticsService } from '../classic/analytics-service';
import { screenSessionSlice, type ScreenSessionState } from '~/store/slices/screen-session';
import { uuid } from '~/utils/uuid';

interface ScreenView {
  screen: string;
  additionalProperties?: Record<string, string | undefined>;
  /** The screen that the member came from. */
  origin?: string;
}

interface ThunkConfig {
  state: { screenSession: ScreenSessionState };
}

/**
 * Reports a view of the screen, with a new session id. Without an argument, does so for the current screen.
 */
export const viewScreen = createAsyncThunk<void, ScreenView | undefined, ThunkConfig>(
  'screenSession/viewScreen',
  (view, { dispatch, getState }) => {
    const screen = view?.screen ?? getState().screenSession.screen;
    if (screen === undefined) return;
    const sessionId = uuid();
    dispatch(screenSessionSlice.actions.startScreenSession({ screen, sessionId }));
    analyticsService.setScreenSession(sessionId);
    analyticsService.track({
      ...view?.additionalProperties,
      type: 'view-screen',
      name: screen,
      origin: view?.origin || undefined,
    });
  },
);

/** Reports that the food search was closed. Other screens don't report this. */
export const closeScreen = createAsyncThunk<void, void, ThunkConfig>(
  'screenSession/closeScreen',
  (_, { getState }) => {
    const { screen } = getState().screenSession;
    if (screen === 'FoodSearchScreen') analyticsService.track({ type: 'close-screen', name: screen });
  },
);
