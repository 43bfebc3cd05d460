import { analyticsService } from '~/analytics/classic/analytics-service';
import { createSsoLoginErrorEvent } from '~/analytics/freemium/app-events';
import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { isIdentityError } from '~/platform/identity/types';
import '~/translations/en/auth';
import { t } from '~/translations/i18n';
import type { TranslationKey } from '~/translations/types';

type Provider = 'google' | 'firebase';

/** `onError` shows the error to the member. `isFreemium` selects the edition whose analytics record it. */
export interface SignInAttempt {
  onError: (error: Error) => void;
  isFreemium: boolean;
}

export function trackSsoError(
  errorCode: string,
  errorMessage: string,
  provider: Provider,
  isFreemium: boolean,
) {
  if (isFreemium) {
    freemiumAnalyticsService.track(createSsoLoginErrorEvent({ errorCode, errorMessage, provider }));
  } else {
    analyticsService.track({
      type: 'sso_login_error',
      error_code: errorCode,
      error_message: errorMessage,
      provider,
    });
  }
}

export function deliverError(
  { onError, isFreemium }: SignInAttempt,
  errorCode: string,
  text: TranslationKey,
  provider: Provider,
) {
  const message = t(text);
  trackSsoError(errorCode, message, provider, isFreemium);
  onError(new Error(message));
}

const firebaseTexts: Readonly<Record<string, TranslationKey>> = {
  'auth/user-not-found': 'login.error-codes.user-not-found',
  'auth/invalid-credential': 'login.error-codes.invalid-credentials',
  'auth/user-disabled': 'login.error-codes.account-disabled',
};

/** Handles errors of the identity service during a login with Google. */
function handleFirebaseLoginErrors(cause: { code: string }, attempt: SignInAttempt) {
  const text = firebaseTexts[cause.code];
  if (!text) {
    sentryService.captureException({
      title: 'Firebase Login Error',
      message: 'Unexpected Firebase login error',
      cause,
    });
  }
  deliverError(attempt, cause.code, text ?? 'login.error-codes.login-failed', 'firebase');
}

export function handleGoogleLoginError(cause: unknown, attempt: SignInAttempt) {
  if (isIdentityError(cause) && cause.code.startsWith('auth/')) {
    handleFirebaseLoginErrors(cause, attempt);
    return;
  }
  sentryService.captureException({
    title: 'Google Login Error',
    message: 'Unexpected Google login error',
    cause,
  });
  if (isIdentityError(cause)) deliverError(attempt, cause.code, 'login.error-codes.login-failed', 'google');
  else deliverError(attempt, 'unknown', 'login.error-codes.unknown', 'google');
}

// A wrong password and an unknown address have the same text, so that nobody can find out who has an account.
const wrongCredentials = new Set([
  'auth/user-not-found',
  'auth/wrong-password',
  'auth/invalid-credential',
  'auth/internal-error',
  'auth/invalid-login',
]);

/** Returns the text for a failed login by email. */
export function handleFirebaseLoginError(error: unknown): string {
  const code = isIdentityError(error) ? error.code : undefined;
  if (code === 'auth/invalid-email') return t('login.error-codes.invalid-email');
  if (code === 'auth/too-many-requests') return t('login.error-codes.too-many-requests');
  return code && wrongCredentials.has(code) ? t('login.error-codes.unable-to-login') : t('login.error');
}
