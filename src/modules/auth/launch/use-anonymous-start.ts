import { useEffect } from 'react';

import { sentryService } from '~/platform/crash-reports/sentry-service';
import { isIdentityError } from '~/platform/identity/types';
import { whenIdle } from '~/platform/idle/when-idle';
import { useLastingErrorMessage } from '~/shared/messages/use-lasting-error-message';
import { setIsFirstLog } from '~/store/slices/freemium-onboarding';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/auth';
import '~/translations/en/shared';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

const startTrace = { name: 'on-click-start', op: 'anonymous-account-creation', source: 'freemium' };

let start: Promise<typeof import('./anonymous-start') | undefined> | undefined;

/**
 * Comes while the member reads the first screen, which needs no service. An early press waits for that very load:
 * a second import would get the file before the shared code that it calls.
 */
const loadStart = () =>
  (start ??= import('./anonymous-start').catch(() => {
    start = undefined;
    return undefined;
  }));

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
  const { isFocused } = useAppNavigation();
  const showError = useLastingErrorMessage();
  useEffect(() => whenIdle(() => void loadStart()), []);

  return async function startForFree() {
    showError();
    dispatch(setIsFirstLog(true));
    sentryService.trace({ ...startTrace, status: 'start' });
    let isStarted = false;
    try {
      const loaded = await loadStart();
      if (!loaded) throw new Error(t('error-messages.network-error'));
      isStarted = await loaded.startAnonymously(dispatch, isFocused);
    } catch (cause) {
      if (isFocused()) showError(getMessage(cause));
    }
    if (isStarted) sentryService.trace({ ...startTrace, status: 'stop' });
    // Whoever logs in instead has logged meals before.
    else dispatch(setIsFirstLog(false));
  };
}
