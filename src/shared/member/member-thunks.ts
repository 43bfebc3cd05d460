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

/** Loads the Classic member's profile. When that fails, the one that is stored stays. */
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

/** After a sign-in. Gives no profile when it could not be loaded. */
export const loginClassicMember = createMemberThunk('auth/login', async (_: void, { dispatch }) => {
  dispatch(userJustLoggedIn(true));
  // The app may have waited for them since yesterday.
  dispatch(updateViewingDate(new Date()));
  const result = await dispatch(reloadProfile());
  return reloadProfile.fulfilled.match(result) ? result.payload : undefined;
});

/** Gives the stored profile at once and renews it meanwhile. Null when there is none and none can be loaded. */
export const loadUser = createMemberThunk('auth/loadUser', async (_: void, { dispatch, getState }) => {
  const stored = selectProfile(getState());
  const reloading = dispatch(reloadProfile());
  if (stored) return stored;
  const result = await reloading;
  if (reloadProfile.fulfilled.match(result)) return result.payload;
  dispatch(manualPurgeWithExceptions());
  return null;
});
