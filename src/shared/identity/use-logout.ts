import { useMemo } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { unregisterBugReportUser } from '~/platform/bug-reports';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { manualPurgeWithExceptions } from '~/store/slices/app';
import { persistor, useAppDispatch } from '~/store/store';

import { useFirebaseAuthContext } from './FirebaseAuthProvider';

async function removeSavedState() {
  try {
    await (await persistor).forgetMember();
  } catch (cause) {
    sentryService.captureException({ title: 'Logout error', message: 'Issue purging async storage', cause });
  }
}

async function attempt(step: () => unknown) {
  try {
    await step();
  } catch (cause) {
    sentryService.captureException({ title: 'Logout error', message: 'A step of the log-out failed', cause });
  }
}

/**
 * The one way out, for every edition: nothing of the member stays on the phone but the edition last used.
 * A step that fails never keeps the sign-out from happening, which swaps the screens.
 */
export function useLogout() {
  const dispatch = useAppDispatch();
  const { signOut } = useFirebaseAuthContext();
  return useMemo(() => {
    const steps: (() => unknown)[] = [
      () => dispatch(manualPurgeWithExceptions()),
      removeSavedState,
      () => freemiumAnalyticsService.reset(),
      () => analyticsService.resetUserProfile(),
      () => analyticsService.track({ type: 'log_out' }),
      unregisterBugReportUser,
      signOut,
    ];
    return {
      onLogout: () => {
        for (const step of steps) void attempt(step);
      },
    };
  }, [dispatch, signOut]);
}
