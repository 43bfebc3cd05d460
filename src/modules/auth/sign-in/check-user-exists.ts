import { sentryService } from '~/platform/crash-reports/sentry-service';
import { firebaseAuthServiceBaseUrl } from '~/services/identity-backend/client';
import '~/translations/en/auth';
import { t } from '~/translations/i18n';

import { trackSsoError } from './sign-in-errors';

/** Whether an account has this address. Signing in never makes an account, so Google is asked only after this. */
export async function checkUserExists(
  email: string | undefined,
  provider: 'google' | 'firebase',
  isFreemium: boolean,
): Promise<boolean> {
  if (!email) {
    trackSsoError('invalid_credentials', t('login.error-codes.invalid-credentials'), provider, isFreemium);
    return false;
  }
  try {
    const query = new URLSearchParams({ email });
    const response = await fetch(`${firebaseAuthServiceBaseUrl}public/user/check?${query}`);
    if (response.ok) return true;
    if (response.status === 404) {
      trackSsoError('user_not_found', t('login.error-codes.user-not-found'), 'firebase', isFreemium);
    } else if (response.status === 429) {
      trackSsoError('too_many_requests', t('login.error-codes.too-many-requests'), 'firebase', isFreemium);
    } else {
      throw new Error('Unexpected status code', { cause: response.status });
    }
  } catch (cause) {
    sentryService.captureException({
      title: 'Unable to check user existence',
      message: 'Unable to check user existence while logging in',
      cause,
    });
  }
  return false;
}
