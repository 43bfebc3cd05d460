import { sentryService } from '~/platform/crash-reports/sentry-service';
import { isIdentityError } from '~/platform/identity/types';
import '~/translations/en/password-reset';
import { t } from '~/translations/i18n';
import type { TranslationKey } from '~/translations/types';

/** Errors that members can correct themselves. */
const expectedErrors: Readonly<Record<string, TranslationKey>> = {
  'auth/invalid-email': 'password-reset.error-codes.invalid-email',
  'auth/user-not-found': 'password-reset.error-codes.user-not-found',
};

/** Errors that only we can correct: the reset link is configured wrongly. */
const ownErrors: Readonly<Record<string, TranslationKey>> = {
  'auth/invalid-continue-uri': 'password-reset.error-codes.invalid-continue-uri',
  'auth/unauthorized-continue-uri': 'password-reset.error-codes.unauthorized-continue-uri',
  'auth/missing-continue-uri': 'password-reset.error-codes.missing-continue-uri',
  'auth/missing-android-pkg-name': 'password-reset.error-codes.missing-android-pkg-name',
  'auth/missing-ios-bundle-id': 'password-reset.error-codes.missing-ios-bundle-id',
};

/** Returns the text for an error of the identity service. Also reports errors that members can't correct. */
export function getFirebasePasswordResetError(cause: { code: string }): string {
  const expected = expectedErrors[cause.code];
  if (expected) return t(expected);
  sentryService.captureException({ title: 'Auth Error', cause });
  return t(ownErrors[cause.code] ?? 'password-reset.error-codes.general');
}

export const getPasswordResetError = (error: unknown): string =>
  isIdentityError(error) ? getFirebasePasswordResetError(error) : t('password-reset.error-codes.general');
