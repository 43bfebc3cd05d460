import { isIdentityError } from '~/platform/identity/types';
import '~/translations/en/create-account';
import { t } from '~/translations/i18n';

interface SignUpError {
  message: string;
  /** The field that caused the error. Missing if the error isn't about a field. */
  field?: 'email';
}

export function getEmailSignUpError(error: unknown): SignUpError {
  switch (isIdentityError(error) ? error.code : undefined) {
    case 'auth/email-already-in-use':
      return { field: 'email', message: t('sign-up.error-codes.email.account-exists') };
    case 'auth/invalid-email':
      return { field: 'email', message: t('sign-up.error-codes.email.invalid-email') };
    case 'auth/network-request-failed':
      return { message: t('sign-up.error-codes.offline') };
    default:
      // Messages of the identity service are codes for developers, so members get a general text.
      return {
        message:
          (!isIdentityError(error) && error instanceof Error && error.message) ||
          t('sign-up.error-codes.generic'),
      };
  }
}
