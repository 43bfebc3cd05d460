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
 * Loads the code while the member reads the first screen. An early press waits for the same promise: a second
 * `import()` could return the file before the shared code that it needs.
 */
const loadStart = () =>
  (start ??= import('./anonymous-start').catch(() => {
    start = undefined;
    return undefined;
  }));

function getMessage(error: unknown): string {
  // Messages of the identity service are codes for developers, so members get a text of ours.
  if (isIdentityError(error)) {
    return t(error.code === 'auth/network-request-failed' ? 'error-messages.network-error' : 'login.error');
  }
  return error instanceof Error ? error.message : String(error);
}

/**
 * Returns a function that starts an anonymous account. Afterwards, the navigator leaves the launch screen by
 * itself. If it fails, an error message stays on the screen.
 */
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
    // Members who log in instead have logged meals before, so their next meal isn't the first.
    else dispatch(setIsFirstLog(false));
  };
}
