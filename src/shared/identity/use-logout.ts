import { useMemo } from 'react';

import { sentryService } from '~/platform/crash-reports/sentry-service';
import { persistor, store } from '~/store/store';

import { attempt, rememberLogOut } from './farewell';
import { useFirebaseAuthContext } from './FirebaseAuthProvider';

async function removeSavedState() {
  try {
    await (await persistor).forgetMember();
  } catch (cause) {
    sentryService.captureException({ title: 'Logout error', message: 'Issue purging async storage', cause });
  }
}

/**
 * Returns the function that logs members out, in both editions. Removes all of their saved state except the
 * `app` slice.
 *
 * If a step fails, the others still run. The sign-out then changes the screens and resets the other services.
 */
export function useLogout() {
  const { signOut } = useFirebaseAuthContext();
  return useMemo(() => {
    const steps = [store.renew, removeSavedState, rememberLogOut, signOut];
    return {
      onLogout: () => {
        for (const step of steps) void attempt(step);
      },
    };
  }, [signOut]);
}
