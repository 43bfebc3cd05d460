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
 * The one way out, for every edition: nothing of the member stays on the phone but the edition last used.
 * A step that fails never keeps the sign-out from happening, which swaps the screens and lets
 * the services around the app forget the member.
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
