import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { isIdentityError, type IdentityError } from '~/platform/identity/types';
import '~/translations/en/create-account';
import { t } from '~/translations/i18n';
import type { TranslationKey } from '~/translations/types';

import { createSSOAccountCreationErrorEvent } from '../onboarding-events';

/** Shows the member what went wrong. */
export type ErrorSink = (error: Error) => void;

interface Failure {
  provider: 'google' | 'firebase';
  errorCode?: string;
  text: TranslationKey;
}

export function deliverSignUpError({ provider, errorCode, text }: Failure, onError: ErrorSink) {
  const errorMessage = t(text);
  freemiumAnalyticsService.track(createSSOAccountCreationErrorEvent({ provider, errorCode, errorMessage }));
  onError(new Error(errorMessage));
}

const accountInUse = 'create-account-screen.errors.sso.account-in-use';

const firebaseTexts: Readonly<Record<string, TranslationKey>> = {
  'auth/provider-already-linked': accountInUse,
  'auth/email-already-in-use': accountInUse,
  'auth/credential-already-in-use': accountInUse,
  'auth/invalid-credential': 'create-account-screen.errors.sso.invalid-credentials',
  'auth/network-request-failed': 'sign-up.error-codes.offline',
};

/** Handles errors of the identity service during a sign-up with Google. */
export function handleFirebaseAuthErrors(cause: IdentityError, onError: ErrorSink) {
  const text = firebaseTexts[cause.code];
  if (!text) {
    sentryService.captureException({
      title: 'Firebase Auth Error',
      message: 'Unexpected Firebase authentication error',
      cause,
    });
  }
  deliverSignUpError(
    {
      provider: 'firebase',
      errorCode: cause.code,
      text: text ?? 'create-account-screen.errors.sso.firebase-auth-failed',
    },
    onError,
  );
}

export function handleGoogleSignUpError(cause: unknown, onError: ErrorSink) {
  if (isIdentityError(cause) && cause.code.startsWith('auth/')) {
    handleFirebaseAuthErrors(cause, onError);
    return;
  }
  sentryService.captureException({
    title: 'Failed to sign up with Google SSO',
    message: 'An unexpected Google SSO error occurred',
    cause,
  });
  deliverSignUpError({ provider: 'google', text: 'create-account-screen.errors.sso.unknown' }, onError);
}
