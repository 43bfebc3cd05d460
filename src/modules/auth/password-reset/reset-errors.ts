import { sentryService } from '~/platform/crash-reports/sentry-service';
import { isIdentityError } from '~/platform/identity/types';
import '~/translations/en/password-reset';
import { t } from '~/translations/i18n';
import type { TranslationKey } from '~/translations/types';

/** What members can mend themselves. */
const expectedErrors: Readonly<Record<string, TranslationKey>> = {
  'auth/invalid-email': 'password-reset.error-codes.invalid-email',
  'auth/user-not-found': 'password-reset.error-codes.user-not-found',
};

/** The set-up of the link is wrong, or the service is. */
const ownErrors: Readonly<Record<string, TranslationKey>> = {
  'auth/invalid-continue-uri': 'password-reset.error-codes.invalid-continue-uri',
  'auth/unauthorized-continue-uri': 'password-reset.error-codes.unauthorized-continue-uri',
  'auth/missing-continue-uri': 'password-reset.error-codes.missing-continue-uri',
  'auth/missing-android-pkg-name': 'password-reset.error-codes.missing-android-pkg-name',
  'auth/missing-ios-bundle-id': 'password-reset.error-codes.missing-ios-bundle-id',
};

/** The text for a refusal of the identity service. What no member can help is reported. */
export function getFirebasePasswordResetError(cause: { code: string }): string {
  const expected = expectedErrors[cause.code];
  if (expected) return t(expected);
  sentryService.captureException({ title: 'Auth Error', cause });
  return t(ownErrors[cause.code] ?? 'password-reset.error-codes.general');
}

export const getPasswordResetError = (error: unknown): string =>
  isIdentityError(error) ? getFirebasePasswordResetError(error) : t('password-reset.error-codes.general');
