import { sentryService } from '~/platform/crash-reports/sentry-service';
import { isIdentityError } from '~/platform/identity/types';
import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';
import { useLastingErrorMessage } from '~/shared/messages/use-lasting-error-message';
import { setIsFirstLog } from '~/store/slices/freemium-onboarding';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/auth';
import '~/translations/en/shared';
import { t } from '~/translations/i18n';

const startTrace = { name: 'on-click-start', op: 'anonymous-account-creation', source: 'freemium' };

function getMessage(error: unknown): string {
  // What the identity service says is a code for developers.
  if (isIdentityError(error)) {
    return t(error.code === 'auth/network-request-failed' ? 'error-messages.network-error' : 'login.error');
  }
  return error instanceof Error ? error.message : String(error);
}

/** Starts an anonymous account; the navigator then leaves the launch screen by itself. A failure is told and stays. */
export function useAnonymousStart() {
  const dispatch = useAppDispatch();
  const { signInAnonymously } = useFirebaseAuthContext();
  const showError = useLastingErrorMessage();

  return async function startForFree() {
    dispatch(setIsFirstLog(true));
    sentryService.trace({ ...startTrace, status: 'start' });
    try {
      await signInAnonymously();
      sentryService.trace({ ...startTrace, status: 'stop' });
    } catch (cause) {
      showError(getMessage(cause));
    }
  };
}
