import { createAsyncThunk } from '@reduxjs/toolkit';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { dispatchQuery } from '~/services/base/dispatch-endpoint';
import { apiTagTypes, baseApi } from '~/services/monolith/client';
import { usersApi } from '~/services/monolith/users';
import type { RootState } from '~/store/root-reducer';
import { manualPurgeWithExceptions, userJustLoggedIn } from '~/store/slices/app';
import { setUser } from '~/store/slices/auth';
import { selectProfile } from '~/store/slices/auth-selectors';
import { updateViewingDate } from '~/store/slices/journal';

const createMemberThunk = createAsyncThunk.withTypes<{ state: RootState; rejectValue: unknown }>();

/** Loads the Classic member's profile. If that fails, the stored profile stays. */
export const reloadProfile = createMemberThunk(
  'auth/reloadProfile',
  async (_: void, { dispatch, rejectWithValue }) => {
    try {
      dispatch(baseApi.util.invalidateTags([apiTagTypes.user]));
      const request = usersApi.endpoints.getProfile.initiate(undefined, { forceRefetch: true });
      const profile = await dispatchQuery(dispatch, request);
      dispatch(setUser(profile));
      void analyticsService.setUserProfile(profile);
      return profile;
    } catch (error) {
      return rejectWithValue(error);
    }
  },
);

/** Loads the member after a sign-in. Returns `undefined` if the profile can't be loaded. */
export const loginClassicMember = createMemberThunk('auth/login', async (_: void, { dispatch }) => {
  dispatch(userJustLoggedIn(true));
  // The app may have been open since yesterday, so the diary has to change to today.
  dispatch(updateViewingDate(new Date()));
  const result = await dispatch(reloadProfile());
  return reloadProfile.fulfilled.match(result) ? result.payload : undefined;
});

/**
 * Returns the stored profile at once, and reloads it in the background. If there is none, waits for the
 * request, and returns null if that fails.
 */
export const loadUser = createMemberThunk('auth/loadUser', async (_: void, { dispatch, getState }) => {
  const stored = selectProfile(getState());
  const reloading = dispatch(reloadProfile());
  if (stored) return stored;
  const result = await reloading;
  if (reloadProfile.fulfilled.match(result)) return result.payload;
  dispatch(manualPurgeWithExceptions());
  return null;
});
